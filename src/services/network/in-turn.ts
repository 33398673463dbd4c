import { outdateAnswers } from './answers';
import { onSessionChange } from './session';

/** By record, the last of its changes. */
const lastTurns = new Map<string, Promise<unknown>>();
// Nobody waits for what another user has left behind.
onSessionChange(() => lastTurns.clear());

/**
 * The changes of one record go out one after another: on a slow line the next press comes before the answer. Whatever
 * comes of one, what was asked about the user before is out of date.
 */
export function inTurn<Result>(record: string, change: () => Promise<Result>): Promise<Result> {
  const outcome = (lastTurns.get(record) ?? Promise.resolve()).then(change).finally(outdateAnswers);
  // The next one goes out whatever comes of this.
  lastTurns.set(
    record,
    outcome.catch(() => undefined),
  );
  return outcome;
}
