import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { withTimeout } from '@/utils/async';

import { keyOf, outdateAnswers } from './answers';
import { askAfresh } from './ask-afresh';
import { client } from './client';
import { SessionOverError } from './errors';
import { inTurn } from './in-turn';
import { send } from './send';
import { watchSession } from './session';
import { renewShown } from './use-renewal';

/** The question that tells what the server holds of a record. */
type Record<Data, Variables extends OperationVariables> = {
  query: TypedDocumentNode<Data, Variables>;
  variables?: Variables;
  /** Where the answer is a list: the entry that is changed. The others do not wait for it. */
  entry?: string;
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
 * Whatever comes of one, what holds now is asked for before anybody is told. A failure is that of the answer alone where
 * the record `isStored` as wanted now, and was not before.
 */
export async function change<Data, Variables extends OperationVariables, Answer>(
  { entry = '', ...record }: Record<Data, Variables>,
  write: (server: Server<Data>) => Promise<Answer>,
  isStored: (now: Data, held: Data | undefined) => boolean = () => false,
): Promise<Outcome<Data, Answer>> {
  const hasUserLeft = watchSession();
  const question = record as Required<typeof record>;
  const known = client.readQuery<Data, Variables>(question) ?? undefined;
  const outcome: Outcome<Data, Answer> = {};
  let hasSent = false;

  function refuseLate() {
    if (hasUserLeft()) throw new SessionOverError();
  }

  const server: Server<Data> = {
    async read() {
      refuseLate();
      outcome.held = (await askAfresh(question)).data as Data;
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
    void renewShown();
    const reading = await withTimeout(askAfresh(question), READ_BACK_MS).catch(() => undefined);
    refuseLate();
    outcome.now = reading?.data;
  }

  function hasCome(): boolean {
    const { now, held } = outcome;
    const before = held ?? known;
    return now !== undefined && isStored(now, held) && !(before && isStored(before, before));
  }

  try {
    outcome.answer = await inTurn(keyOf(record) + entry, async () => {
      refuseLate();
      return write(server);
    });
  } catch (error) {
    refuseLate();
    if (hasSent) await readBack();
    if (!hasCome()) throw error;
    return outcome;
  }
  await readBack();
  return outcome;
}
