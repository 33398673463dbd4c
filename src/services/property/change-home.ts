import { change, type Send } from '@/services/network';

import type { HomePart } from './use-home';

/** What the user has touched. A record as the server gave it has a type name, and doesn't compile here. */
export type Changes<Fields> = Partial<Fields> & { __typename?: never };

function getHome<Part>(answer: { property: Part | null } | undefined): Part {
  if (!answer?.property) throw new Error('There is no such property');
  return answer.property;
}

/**
 * `change` for a part of a home, which the API takes whole. `write` gets that part as the server holds it now, lays over
 * it what the user has touched, and sends that. If it can't be read, nothing is sent. Answers what was held before.
 */
export async function changeHome<Part>(
  part: HomePart<Part>,
  uprn: string,
  write: (held: Part, send: Send) => Promise<unknown>,
  isStored: (now: Part) => boolean = () => false,
): Promise<Part> {
  const { held } = await change(
    { query: part, variables: { uprn } },
    async ({ read, send }) => write(getHome(await read()), send),
    ({ property }) => property !== null && isStored(property),
  );
  return getHome(held);
}
