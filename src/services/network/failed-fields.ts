import type { Cache } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';

type Fields = Record<string | number, unknown>;

function leaveOut(answer: unknown, [key, ...below]: readonly (string | number)[]): void {
  if (key === undefined || typeof answer !== 'object' || !answer) return;
  const fields = answer as Fields;
  if (fields[key] !== null) leaveOut(fields[key], below);
  // The cache keeps the earlier value of a field that is left out. An item of a list has none, so its null stays.
  else if (!Array.isArray(answer)) delete fields[key];
}

/** A list's nulls stay, as above, and that of a `userId`, which is the signed-out user's key in the cache. */
function leaveOutNulls(answer: unknown): void {
  if (typeof answer !== 'object' || !answer) return;
  for (const [key, value] of Object.entries(answer)) {
    if (value !== null) leaveOutNulls(value);
    else if (key !== 'userId' && !Array.isArray(answer)) delete (answer as Fields)[key];
  }
}

/** Takes the fields that the answer names as failed out of it. Answers whether there are any. */
export function leaveOutFailed({ result, extensions }: Cache.WriteOptions): boolean {
  const errors = (extensions?.errors ?? []) as readonly GraphQLFormattedError[];
  // An error without a path may be about any null.
  errors.forEach(({ path }) => (path ? leaveOut(result, path) : leaveOutNulls(result)));
  return errors.length > 0;
}

/** The names of the fields that a reading lacks, without Apollo's messages about them. */
export const listMissing = ({ missing }: Pick<Cache.DiffResult<unknown>, 'missing'>) =>
  JSON.stringify(missing?.missing, (_, below: unknown) => (typeof below === 'string' ? '' : below));
