import { useRef, useState } from 'react';

import { useDebouncedNotify } from '@/features/account/alerts';
import { reportFailure } from '@/features/common/saving';
import { watchSession } from '@/services/network';

/** By record, and outside any screen: a save goes on when its screen is closed and opened again. */
const queues = new Map<string, Promise<void>>();

/** Gives the function that tells how a save ended. A burst of saves ends in one toast of each kind. */
export function useOutcomeToasts(subject: string): (isStored: boolean) => void {
  const notifySuccess = useDebouncedNotify({
    type: 'success',
    heading: 'Update successful',
    text: `Your ${subject} have been updated`,
    position: 'bottom',
  });
  const notifyError = useDebouncedNotify({
    type: 'error',
    heading: 'Update not successful',
    text: `An error occurred when updating your ${subject}, please try again`,
    position: 'bottom',
  });
  return (isStored) => (isStored ? notifySuccess() : notifyError());
}

/**
 * For controls that save at once and stay enabled meanwhile. The saves of one record go out one after
 * another, and one that a newer choice has overtaken is skipped, so the newest is what ends up stored.
 * `save` rejects unless the choice is stored.
 *
 * Gives that choice until its save has ended. From then on the control shows what is stored, which
 * after a failure is the old value.
 */
export function useNewestChoice<Choice extends object>(
  record: string,
  save: (choice: Choice) => Promise<unknown>,
  tellOutcome: (isStored: boolean) => void,
) {
  const [pending, setPending] = useState<Choice>();
  const choices = useRef(0);

  function choose(choice: Choice) {
    const serial = (choices.current += 1);
    const isNewest = () => choices.current === serial;
    const hasSessionEnded = watchSession();
    setPending(choice);

    async function takeTurn() {
      if (!isNewest() || hasSessionEnded()) return;
      try {
        await save(choice);
        tellOutcome(true);
      } catch (error) {
        reportFailure(error);
        if (!hasSessionEnded()) tellOutcome(false);
      }
    }
    const turn = (queues.get(record) ?? Promise.resolve()).then(takeTurn).finally(() => {
      if (isNewest()) setPending(undefined);
      if (queues.get(record) === turn) queues.delete(record);
    });
    queues.set(record, turn);
  }

  return [pending, choose] as const;
}
