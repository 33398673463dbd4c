import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { Kind, type DocumentNode } from 'graphql';

import { OWN_REQUEST } from './ask-afresh';
import { client } from './client';
import { RefusedError } from './refusals';
import { reportRefusal } from './report-refusal';
import { watchSession } from './session';

type ErrorMember = { __typename: `${string}Error` };

/** Every mutation of ours has one field. */
type Answer<Data> = Data[keyof Data];
type Accepted<Data> = Exclude<Answer<Data>, ErrorMember | false | null | undefined>;
type Refusal<Data> = Extract<Answer<Data>, ErrorMember | { success: boolean }>;

/** A query, or the name of one that is on show. */
type Refetch = { query: DocumentNode; variables: OperationVariables } | string;

type Options<Data> = Pick<ApolloClient.MutateOptions<Data>, 'context'> & {
  update?: (cache: ApolloCache, answer: Accepted<Data>) => void;
  /** Asked once the server has said yes. */
  refetchQueries?: () => Refetch[];
  /** Tells a no that is an ordinary answer, as to a wrong password. Any other is reported. */
  isOrdinary?: (error: unknown) => boolean;
};

const { mutate } = client;
let acceptedChanges = 0;

/** Gives a test of whether the server has accepted a change since this call, which an answer on its way may lack. */
export function watchChanges(): () => boolean {
  const acceptedBefore = acceptedChanges;
  return () => acceptedChanges !== acceptedBefore;
}

const withOwnRequest = (refetch: Refetch) =>
  typeof refetch === 'string' ? refetch : { ...refetch, context: OWN_REQUEST };

/**
 * The only way to change something on the server. It rejects unless the server has done it, and only then
 * writes to the cache and refetches. Why the server said no is read with `getRefusal`; that it did is reported here.
 */
export async function send<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { update, refetchQueries = () => [], context, isOrdinary }: Options<Data> = {},
): Promise<Accepted<Data>> {
  const readAnswer = (data: unknown) => Object.values(data as object)[0] as Accepted<Data>;
  const hasSessionEnded = watchSession();
  try {
    const { data } = await mutate<Data, OperationVariables>({
      mutation,
      variables,
      context,
      update(cache, result) {
        acceptedChanges += 1;
        update?.(cache, readAnswer(result.data));
      },
      refetchQueries: () => refetchQueries().map(withOwnRequest),
    });
    return readAnswer(data);
  } catch (error) {
    if (!hasSessionEnded() && !isOrdinary?.(error)) reportRefusal(error, nameOf(mutation));
    throw error;
  }
}

const nameOf = ({ definitions }: DocumentNode) =>
  definitions.find((node) => node.kind === Kind.OPERATION_DEFINITION)?.name?.value;

/** What the server answered when it refused this mutation. Nothing, when the failure is another. */
export function getRefusal<Data>(
  error: unknown,
  mutation: TypedDocumentNode<Data, never>,
): Refusal<Data> | undefined {
  if (!(error instanceof RefusedError) || error.operationName !== nameOf(mutation)) return undefined;
  return error.answer as Refusal<Data>;
}
