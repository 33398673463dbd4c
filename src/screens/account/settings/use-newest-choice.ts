import { useState, useSyncExternalStore } from 'react';

import { useDebouncedNotify } from '@/features/account/alerts';
import { reportFailure } from '@/features/common/saving';
import { onSessionChange, SessionOverError } from '@/services/network';
import { delay } from '@/utils/async';
import { createListeners } from '@/utils/listeners';

/** The list shows a stored value a little later. Until then a control would flip back, and forth again. */
const HANDOVER_MS = 100;

/** By control: what was chosen, until it is stored. A save goes on when its card or its screen has gone. */
const choices = new Map<string, object>();
/** By control: the last save. It ends once its outcome has been told. */
const lastSaves = new Map<string, Promise<void>>();
const { subscribe, notify: notifyControls } = createListeners();

// The next user has chosen nothing yet.
onSessionChange(() => {
  choices.clear();
  lastSaves.clear();
  notifyControls();
});

/**
 * Returns a function to report each save's outcome to. A burst of saves ends in one toast, which speaks of success only
 * if all settings are stored by then.
 */
export function useOutcomeToasts(subject: string): (isStored: boolean, setting: string) => void {
  const [burst] = useState(() => new Map<string, boolean>());
  const tell: () => void = useDebouncedNotify(() => {
    if (choices.size > 0) {
      // Others are still on their way: this looks again after the next pause.
      tell();
      return undefined;
    }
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

type Options<Choice, Result> = {
  /** Names the control among all. */
  control: string;
  /** Rejects unless the choice is stored. */
  save: (choice: Choice) => Promise<Result>;
  /** Called in the order of the choices, with what `save` has answered. */
  tellOutcome: (isStored: boolean, choice: Choice, result?: Result) => void;
};

/**
 * For controls that save at once and stay enabled meanwhile. Gives what was chosen last until its save has ended. From
 * then on the control shows what is stored, which after a failure is the old value.
 */
export function useNewestChoice<Choice extends object, Result>({
  control,
  save,
  tellOutcome,
}: Options<Choice, Result>) {
  const getChoice = () => choices.get(control) as Choice | undefined;
  const pending = useSyncExternalStore(subscribe, getChoice);

  async function store(choice: Choice, earlier: Promise<void> | undefined): Promise<void> {
    try {
      // An earlier choice whose answer was lost can take longer. Told last, it would have the last word.
      const result = await save(choice).finally(() => earlier);
      tellOutcome(true, choice, result);
    } catch (error) {
      if (error instanceof SessionOverError) return;
      reportFailure(error);
      tellOutcome(false, choice);
    }
    if (getChoice() === choice) await delay(HANDOVER_MS);
    if (getChoice() !== choice) return;
    choices.delete(control);
    notifyControls();
  }

  function choose(choice: Choice): void {
    choices.set(control, choice);
    notifyControls();
    lastSaves.set(control, store(choice, lastSaves.get(control)));
  }

  return [pending, choose] as const;
}
