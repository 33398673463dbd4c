import type { Cache } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';

type Fields = Record<string | number, unknown>;

function leaveOut(answer: unknown, [key, ...below]: readonly (string | number)[]): void {
  if (key === undefined || typeof answer !== 'object' || !answer) return;
  const fields = answer as Fields;
  if (fields[key] !== null) leaveOut(fields[key], below);
  // An item of a list has no name by which another could be held.
  else if (!Array.isArray(answer)) delete fields[key];
}

/** Takes the fields that the answer names as failed out of it. Answers whether there are any. */
export function leaveOutFailed({ result, extensions }: Cache.WriteOptions): boolean {
  const errors = (extensions?.errors ?? []) as readonly GraphQLFormattedError[];
  // An error without a path may be about any of them.
  const getPaths = ({ path }: GraphQLFormattedError) =>
    path ? [path] : Object.keys(result as Fields).map((key) => [key]);
  errors.flatMap(getPaths).forEach((path) => leaveOut(result, path));
  return errors.length > 0;
}

/** The names of the fields that a reading lacks, without the client's words about them. */
export const listMissing = ({ missing }: Pick<Cache.DiffResult<unknown>, 'missing'>) =>
  JSON.stringify(missing?.missing, (_, below: unknown) => (typeof below === 'string' ? '' : below));
