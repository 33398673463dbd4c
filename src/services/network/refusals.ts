import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { tap } from 'rxjs';

import { isRecord } from '@/utils/json';

/** The server has understood a change, and said no. */
export class RefusedError extends Error {
  override name = 'RefusedError';

  constructor(
    readonly operationName: string | undefined,
    readonly answer: unknown,
  ) {
    const reason = isRecord(answer) ? answer.errorCode : answer;
    super(`Mutation [ ${operationName} ] completed but returned ${reason ?? false}`);
  }
}

/** The server says no in four ways: false, nothing, an unset `success`, or the error member of a union. */
function isRefusal(answer: unknown): boolean {
  if (!isRecord(answer)) return !answer;
  return ('success' in answer && !answer.success) || String(answer.__typename).endsWith('Error');
}

/** Makes a refusal a failure before Apollo sees it, which then writes nothing to the cache. */
export const refusalLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  return forward(operation).pipe(
    tap(({ data, errors }) => {
      if (errors?.length) return;
      const [answer] = Object.values(data ?? {});
      if (isRefusal(answer)) throw new RefusedError(operation.operationName, answer);
    }),
  );
});
