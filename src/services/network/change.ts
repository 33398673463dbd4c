import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { withTimeout } from '@/utils/async';

import { keyOf, outdateAnswers } from './answers';
import { askAfresh } from './ask-afresh';
import { SessionOverError } from './errors';
import { inTurn } from './in-turn';
import { send } from './send';
import { watchSession } from './session';
import { renewShown } from './use-renewal';

/** The question that tells what the server holds of a record. */
type Record<Data, Variables extends OperationVariables> = {
  query: TypedDocumentNode<Data, Variables>;
  variables?: Variables;
};

export type Send = typeof send;

/** Both reject once the user who pressed has left. */
type Server<Data> = { read: () => Promise<Data>; send: Send };

type Outcome<Data, Answer> = {
  /** The record before the change, if that has read it. */
  held?: Data;
  /** Missing when it was lost, and the change was stored all the same. */
  answer?: Answer;
  /** The record after the change. Missing when it could not be read. */
  now?: Data;
};

/** Whoever has pressed waits for the record to be read again, but not for a line that hangs. */
const READ_BACK_MS = 5000;

/**
 * The way to change a record on the server. The changes of one record go out one after another, so the last press wins.
 * Whatever comes of one, what holds now is asked for before anybody is told. `isStored` finds out whether a failure was
 * that of the answer alone.
 */
export function change<Data, Variables extends OperationVariables, Answer>(
  record: Record<Data, Variables>,
  write: (server: Server<Data>) => Promise<Answer>,
  isStored: (now: Data, held: Data | undefined) => boolean = () => false,
): Promise<Outcome<Data, Answer>> {
  const hasUserLeft = watchSession();
  const outcome: Outcome<Data, Answer> = {};
  let hasSent = false;

  function refuseLate() {
    if (hasUserLeft()) throw new SessionOverError();
  }

  async function ask(): Promise<Data> {
    const { data } = await askAfresh(record as Required<typeof record>);
    refuseLate();
    return data as Data;
  }

  const server: Server<Data> = {
    async read() {
      refuseLate();
      outcome.held = await ask();
      return outcome.held;
    },
    async send(...request) {
      refuseLate();
      hasSent = true;
      return send(...request);
    },
  };

  async function readBack(): Promise<void> {
    outdateAnswers();
    const reading = Promise.all([ask(), renewShown()]);
    [outcome.now] = await withTimeout(reading, READ_BACK_MS).catch(() => []);
    refuseLate();
  }

  async function takeTurn() {
    refuseLate();
    try {
      outcome.answer = await write(server);
    } catch (error) {
      refuseLate();
      if (hasSent) await readBack();
      if (outcome.now === undefined || !isStored(outcome.now, outcome.held)) throw error;
      return outcome;
    }
    await readBack();
    return outcome;
  }

  return inTurn(keyOf(record), takeTurn);
}
