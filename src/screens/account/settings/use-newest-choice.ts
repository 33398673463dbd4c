import { useState, useSyncExternalStore } from 'react';

import { useDebouncedNotify } from '@/features/account/alerts';
import { reportFailure } from '@/features/common/saving';
import { watchSession } from '@/services/network';
import { delay } from '@/utils/async';
import { createListeners } from '@/utils/listeners';

/** The list draws what has been stored a little later. A control would turn back for that time, and forth again. */
const HANDOVER_MS = 100;

// Outside any screen: a save goes on when its card is scrolled away, or its screen closed and opened again.
/** By record. */
const queues = new Map<string, Promise<void>>();
/** By control: what was chosen, until its save has ended. */
const choices = new Map<string, { choice: object; hasSessionEnded: () => boolean }>();
const { subscribe, notify: notifyControls } = createListeners();

/** Never what somebody else chose, who has signed out since. */
function getPending(control: string): object | undefined {
  const held = choices.get(control);
  return held?.hasSessionEnded() ? undefined : held?.choice;
}

/**
 * Gives the function that tells whether a setting is stored. A burst of saves ends in one toast, which speaks of success
 * only if all of them are by then.
 */
export function useOutcomeToasts(subject: string): (isStored: boolean, setting: string) => void {
  const [burst] = useState(() => new Map<string, boolean>());
  const tell = useDebouncedNotify(() => {
    const areAllStored = [...burst.values()].every(Boolean);
    burst.clear();
    return areAllStored
      ? {
          type: 'success',
          heading: 'Update successful',
          text: `Your ${subject} have been updated`,
          position: 'bottom',
        }
      : {
          type: 'error',
          heading: 'Update not successful',
          text: `An error occurred when updating your ${subject}, please try again`,
          position: 'bottom',
        };
  });

  return (isStored, setting) => {
    burst.set(setting, isStored);
    tell();
  };
}

type Options<Choice> = {
  /** The saves of one record go out one after another. */
  record: string;
  /** Names the control where several of them change the record. */
  control?: string;
  /** Rejects unless the choice is stored. */
  save: (choice: Choice) => Promise<unknown>;
  tellOutcome: (isStored: boolean, choice: Choice) => void;
};

/**
 * For controls that save at once and stay enabled meanwhile. A save that a newer choice has overtaken is
 * skipped, so the newest is what ends up stored.
 *
 * Gives that choice until its save has ended. From then on the control shows what is stored, which
 * after a failure is the old value.
 */
export function useNewestChoice<Choice extends object>({
  record,
  control = '',
  save,
  tellOutcome,
}: Options<Choice>) {
  const id = `${record} ${control}`;
  const pending = useSyncExternalStore(subscribe, () => getPending(id)) as Choice | undefined;

  function choose(choice: Choice) {
    const isNewest = () => choices.get(id)?.choice === choice;
    const hasSessionEnded = watchSession();
    choices.set(id, { choice, hasSessionEnded });
    notifyControls();

    async function takeTurn() {
      if (!isNewest() || hasSessionEnded()) return;
      try {
        await save(choice);
        tellOutcome(true, choice);
      } catch (error) {
        reportFailure(error);
        if (!hasSessionEnded()) tellOutcome(false, choice);
      }
    }
    async function handOver() {
      if (isNewest()) await delay(HANDOVER_MS);
      if (isNewest()) choices.delete(id);
      notifyControls();
      if (queues.get(record) === turn) queues.delete(record);
    }
    const turn = (queues.get(record) ?? Promise.resolve()).then(takeTurn).then(handOver);
    queues.set(record, turn);
  }

  return [pending, choose] as const;
}
