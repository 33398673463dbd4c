import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { USER } from '@/graphql';

import { keyOf, invalidateAnswers, invalidateListsOnTheirWay } from './answers';
import { refetchQuery, readBack, readBackInDoubt } from './refetch-query';
import { SessionOverError } from './errors';
import { send } from './send';
import { hasSession, onSessionChange, watchSession } from './session';
import { renewShown } from './use-renewal';

/** By record, the last of its changes. */
const lastTurns = new Map<string, Promise<unknown>>();
// The next user's changes don't wait for those of the last one.
onSessionChange(() => lastTurns.clear());

/**
 * Sends the changes of one record one after another: on a slow line the next press comes before the answer. Each of
 * them, also a failed one, invalidates the lists of saved and hidden homes that are still on their way.
 */
export function inTurn<Result>(record: string, change: () => Promise<Result>): Promise<Result> {
  const outcome = (lastTurns.get(record) ?? Promise.resolve())
    .then(change)
    .finally(invalidateListsOnTheirWay);
  // The next one goes out also after a failure.
  const settled = outcome.catch(() => undefined);
  lastTurns.set(record, settled);
  return outcome;
}

/** The question that tells what the server holds of a record. */
type RecordQuestion<Data, Variables extends OperationVariables> = {
  query: TypedDocumentNode<Data, Variables>;
  variables?: Variables;
  /** Where the answer is a list: the entry that is changed. The others do not wait for it. */
  entry?: string;
};

export type Send = typeof send;

/** Both reject when nobody is signed in, and once the user who pressed has signed out. */
type Server<Data> = { read: () => Promise<Data>; send: Send };

type Outcome<Data, Answer> = {
  /** The record before the change, if that has read it. */
  held?: Data;
  /** Missing when it was lost, and the change was stored all the same. */
  answer?: Answer;
  /** The record after the change. Missing when it could not be read. */
  now?: Data;
};

/**
 * The way to change a record on the server. The changes of one record go out one after another, so the last press wins.
 * After each, also a failed one, the record is read again. A failure counts as a lost answer, and so as a success,
 * where the record `isStored` as wanted now, and was not when it was read before.
 */
export async function change<Data, Variables extends OperationVariables, Answer>(
  { entry = '', ...record }: RecordQuestion<Data, Variables>,
  write: (server: Server<Data>) => Promise<Answer>,
  isStored?: (now: Data, held: Data | undefined) => boolean,
): Promise<Outcome<Data, Answer>> {
  const hasUserLeft = watchSession();
  let hasSent = false;
  let held: Data | undefined;
  let now: Data | undefined;

  // Apollo's types can't tell which `Variables` may be left out.
  const question = record as Required<typeof record>;
  function refuseLate() {
    if (!hasSession() || hasUserLeft()) throw new SessionOverError();
  }

  const server: Server<Data> = {
    async read() {
      refuseLate();
      const answer = await refetchQuery(question);
      held = answer.data as Data;
      return held;
    },
    async send(...request) {
      refuseLate();
      hasSent = true;
      return send(...request);
    },
  };
  const [turn] = await Promise.allSettled([inTurn(keyOf(record) + entry, () => write(server))]);

  refuseLate();
  if (hasSent || turn.status === 'fulfilled') {
    invalidateAnswers();
    // The server may have ended the session, and so have shown a record that seemed to need no change. Asking for the
    // user reveals that.
    if (!hasSent) await readBack({ query: USER });
    // Before `renewShown`, or a screen that shows the record would ask for it too.
    const isInDoubt = turn.status === 'rejected' && isStored !== undefined;
    const answer = isInDoubt ? readBackInDoubt(question) : readBack(question);
    renewShown();
    now = await answer;
    refuseLate();
  }
  if (turn.status === 'fulfilled') return { held, answer: turn.value, now };
  const isStoredNow = now && isStored?.(now, held);
  const wasStoredBefore = held && isStored?.(held, held);
  if (!isStoredNow || wasStoredBefore) throw turn.reason;
  return { held, now };
}
