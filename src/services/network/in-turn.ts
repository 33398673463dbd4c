import { onSessionChange } from './session';

/** By record, the last of its changes that are under way. */
const lastTurns = new Map<string, Promise<unknown>>();
// Nobody waits for what another user has left behind.
onSessionChange(() => lastTurns.clear());

/** The changes of one record go out one after another: on a slow line the next press comes before the answer. */
export function inTurn<Result>(record: string, change: () => Promise<Result>): Promise<Result> {
  const outcome = (lastTurns.get(record) ?? Promise.resolve()).then(change);
  const turn = outcome.then(leave, leave);
  lastTurns.set(record, turn);
  return outcome;

  function leave() {
    if (lastTurns.get(record) === turn) lastTurns.delete(record);
  }
}
