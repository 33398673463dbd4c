import { MY_HOME_PROPERTY_QUERY, type MyHomePropertyQuery } from '@/graphql';
import { change, type Send } from '@/services/network';

export type Home = NonNullable<MyHomePropertyQuery['property']>;

/** What the user has touched. A record as the server gave it has a type name, and doesn't compile here. */
export type Changes<Fields> = Partial<Fields> & { __typename?: never };

function getHome(answer: MyHomePropertyQuery | undefined): Home {
  if (!answer?.property) throw new Error('There is no such property');
  return answer.property;
}

/**
 * `change` for a home, which the API takes whole. `write` gets the home as the server holds it now, lays over it what
 * the user has touched, and sends that. If the home can't be read, nothing is sent. Answers what was held before.
 */
export async function changeHome(
  uprn: string,
  write: (held: Home, send: Send) => Promise<unknown>,
  isStored: (now: Home) => boolean = () => false,
): Promise<Home> {
  const { held } = await change(
    { query: MY_HOME_PROPERTY_QUERY, variables: { uprn } },
    async ({ read, send }) => write(getHome(await read()), send),
    ({ property }) => property != null && isStored(property),
  );
  return getHome(held);
}
