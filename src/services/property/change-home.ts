import { MY_HOME_PROPERTY_QUERY, type MyHomePropertyQuery } from '@/graphql';
import { askAfresh, watchSession } from '@/services/network';

export type Home = NonNullable<MyHomePropertyQuery['property']>;

/** What the user has touched. A record as the server gave it has a type name, and doesn't compile here. */
export type Changes<Fields> = Partial<Fields> & { __typename?: never };

type Turn = { isOver: Promise<unknown>; hasSessionEnded: () => boolean };

/** By UPRN, the last of the home's changes that are under way. */
const lastTurns = new Map<string, Turn>();

function refuseAfter(hasSessionEnded: () => boolean): void {
  if (hasSessionEnded()) throw new Error('The session ended before a home was changed');
}

/** The changes of one home go out one after another: on a slow line the next press comes before the answer. */
export function inTurn<Result>(uprn: string, change: () => Promise<Result>): Promise<Result> {
  const hasSessionEnded = watchSession();
  const start = async () => {
    refuseAfter(hasSessionEnded);
    return change();
  };
  const last = lastTurns.get(uprn);
  // Nobody waits for what another user has left behind.
  const outcome = last && !last.hasSessionEnded() ? last.isOver.then(start) : start();
  const isOver = outcome.then(leave, leave);
  const turn = { isOver, hasSessionEnded };
  lastTurns.set(uprn, turn);
  return outcome;

  function leave() {
    if (lastTurns.get(uprn) === turn) lastTurns.delete(uprn);
  }
}

/**
 * The way to change a record that the API takes whole. `change` gets the home as the server holds it now, lays
 * over it what the user has touched, and sends that. If the home can't be read, nothing is sent.
 */
export function changeHome<Result>(uprn: string, change: (held: Home) => Promise<Result>): Promise<Result> {
  return inTurn(uprn, async () => {
    const hasSessionEnded = watchSession();
    const { data } = await askAfresh({ query: MY_HOME_PROPERTY_QUERY, variables: { uprn } });
    refuseAfter(hasSessionEnded);
    if (!data?.property) throw new Error(`There is no property ${uprn}`);
    return change(data.property);
  });
}
