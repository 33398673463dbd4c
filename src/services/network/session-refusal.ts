import { ApolloLink, ServerError } from '@apollo/client';
import { tap } from 'rxjs';

import { isRecord } from '@/utils/json';
import { createListeners } from '@/utils/listeners';

import { carriesHeldToken } from './session';

const refusals = createListeners();

/** Calls the listener whenever the server no longer knows the session that the device holds. */
export const onSessionRefused = refusals.subscribe;

function saysSignedOut({ data, errors }: ApolloLink.Result): boolean {
  if (errors?.some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED')) return true;
  return isRecord(data) && isRecord(data.user) && data.user.loggedIn === false;
}

/** Stands below the link that adds the session, and so sees which token a request carried. */
export const sessionRefusalLink = new ApolloLink((operation, forward) => {
  const { headers } = operation.getContext();
  if (!headers?.authorization) return forward(operation);

  function reportIfCurrent() {
    // The refusal of an older token says nothing about a session that has begun since.
    if (carriesHeldToken(headers)) refusals.notify();
  }
  // In a task of its own, so that the answer reaches its caller before a sign-out resets the store.
  const report = () => setTimeout(reportIfCurrent);

  return forward(operation).pipe(
    tap({
      next(result) {
        if (saysSignedOut(result)) report();
      },
      error(error) {
        if (ServerError.is(error) && error.statusCode === 401) report();
      },
    }),
  );
});
