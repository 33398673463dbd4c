import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';

import { nameOf } from './answers';
import { client } from './client';
import { SessionOverError } from './errors';
import { RefusedError } from './refusals';
import { reportRefusal } from './report-refusal';

type ErrorMember = { __typename: `${string}Error` };

/** Every mutation of ours has one field. */
type Answer<Data> = Data[keyof Data];
type Accepted<Data> = Exclude<Answer<Data>, ErrorMember | false | null | undefined>;
type Refusal<Data> = Extract<Answer<Data>, ErrorMember | { success: boolean }>;

type Options<Data> = Pick<ApolloClient.MutateOptions<Data>, 'context'> & {
  update?: (cache: ApolloCache, answer: Accepted<Data>) => void;
  /** Tells a no that is an ordinary answer, as to a wrong password. Any other is reported. */
  isOrdinary?: (error: unknown) => boolean;
};

const { mutate } = client;

/**
 * Sends one mutation, for what is no record of the user's, like an enquiry or a sign-in. A record is changed with
 * `change`. It rejects unless the server has done it, and only then writes to the cache, unless that is another user's by
 * now. Why the server said no is read with `getRefusal`; that it did is reported here.
 */
export async function send<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { update, context, isOrdinary }: Options<Data> = {},
): Promise<Accepted<Data>> {
  const readAnswer = (data: unknown) => Object.values(data as object)[0] as Accepted<Data>;
  try {
    const { data } = await mutate<Data, OperationVariables>({
      mutation,
      variables,
      context,
      update: (cache, result) => update?.(cache, readAnswer(result.data)),
    });
    return readAnswer(data);
  } catch (error) {
    if (error instanceof SessionOverError) return readAnswer(error.data);
    if (!isOrdinary?.(error)) reportRefusal(error, nameOf(mutation));
    throw error;
  }
}

/** What the server answered when it refused this mutation. Nothing, when the failure is another. */
export function getRefusal<Data>(
  error: unknown,
  mutation: TypedDocumentNode<Data, never>,
): Refusal<Data> | undefined {
  if (!(error instanceof RefusedError) || error.operationName !== nameOf(mutation)) return undefined;
  return error.answer as Refusal<Data>;
}
