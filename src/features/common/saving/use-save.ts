import { useRef, useState } from 'react';

import { useLockFields } from '@/design-system/pressable';
import { notify, notifyFailure } from '@/design-system/toast';
import { useWhereabouts } from '@/features/common/whereabouts';
import { SessionOverError } from '@/services/network';
import { useSingleRun } from '@/utils/hooks';

import { reportFailure } from './tell-failure';

type Outcome<Args> = { status: 'idle' | 'saving' | 'saved' | 'failed'; args?: Args; failure?: string };

const IDLE = { status: 'idle' } as const;

/** False and null would pass for a success, so they don't compile. A refusal rejects. */
export type Saved = object | string | true | void;

export type SaveOptions<Result> = {
  /**
   * Leads on from here. Somebody who looks at another screen above, or at another record on this one, is led on
   * when they return, and somebody who has left is not pulled back.
   */
  next?: (result: Result) => void;
  /** What a toast says of a success to somebody who has gone elsewhere, where it matters to them. */
  success?: string;
  /** What the screen says about a failure, by drawing `failure`. Without it a toast does. */
  explain?: (error: unknown) => string;
  /**
   * What is saved, by the name that the user knows. A toast says it to somebody who has something else before them by
   * then. Default: the home or search of the screen.
   */
  about?: string | null;
};

/**
 * For a button that saves. `action` rejects unless everything is stored, and one runs at a time for each record: a press
 * meanwhile is dropped, and the fields around it can't be changed. Whoever pressed hears of a failure, also when they
 * have gone elsewhere.
 */
export function useSave<Args extends unknown[], Result extends Saved>(
  action: (...args: Args) => Promise<Result>,
  { next, success, explain, about }: SaveOptions<Result> = {},
) {
  const { record, getRecordName, isHere, onceHere } = useWhereabouts();
  const newest = useRef<object>(null);
  // The screen may show another record by now, of which nothing was saved.
  const [shown, setShown] = useState<{ record?: string; outcome: Outcome<Args> }>({ record, outcome: IDLE });
  const { status, args, failure }: Outcome<Args> = shown.record === record ? shown.outcome : IDLE;

  useLockFields(status === 'saving');

  const save = useSingleRun(async (...given: Args) => {
    const press = {};
    newest.current = press;
    const show = (outcome: Outcome<Args>) => newest.current === press && setShown({ record, outcome });

    show({ status: 'saving', args: given });
    let result: Result;
    try {
      result = await action(...given);
    } catch (error) {
      // Whoever has signed out does not wait for it any more.
      if (error instanceof SessionOverError) return show(IDLE);
      const text = explain?.(error);
      show({ status: 'failed', failure: text });
      reportFailure(error);
      const name = isHere() ? undefined : (about ?? getRecordName());
      if (text === undefined) notifyFailure(name);
      else if (!isHere()) notify({ type: 'error', heading: text, text: name });
      return;
    }
    show({ status: 'saved', args: given });
    if (success && !isHere()) notify({ type: 'success', heading: success, text: about ?? getRecordName() });
    if (next) onceHere(() => next(result));
  }, record);

  return {
    save,
    isSaving: status === 'saving',
    isSaved: status === 'saved',
    /** What is being saved, or has been. */
    args,
    hasFailed: status === 'failed',
    failure,
    /** Takes a failure, or a success, off the screen. */
    reset: () => setShown({ record, outcome: IDLE }),
  };
}
