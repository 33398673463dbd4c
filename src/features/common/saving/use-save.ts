import { useState } from 'react';

import { notify } from '@/design-system/toast';
import { watchSession } from '@/services/network';
import { useSingleRun } from '@/utils/hooks';

import { reportFailure, tellFailure } from './tell-failure';
import { useWhereabouts } from './use-whereabouts';

type State = { status: 'idle' | 'saving' | 'saved' | 'failed'; failure?: string };

/** False and nothing would pass for a success, so they don't compile. A refusal rejects. */
export type Saved = object | string | true | void;

export type SaveOptions<Result> = {
  /**
   * Leads on from here. Somebody who looks at another screen above is led on when they return, and
   * somebody who has left is not pulled back.
   */
  next?: (result: Result) => void;
  /** What a toast says of a success to somebody who has gone elsewhere, where it matters to them. */
  success?: string;
  /** What the screen says about a failure, by drawing `failure`. Without it a toast does. */
  explain?: (error: unknown) => string;
};

/**
 * For a button that saves. `action` rejects unless everything is stored, and one runs at a time: a press
 * meanwhile is dropped. Whoever pressed hears of a failure, also when they have gone elsewhere.
 */
export function useSave<Args extends unknown[], Result extends Saved>(
  action: (...args: Args) => Promise<Result>,
  { next, success, explain }: SaveOptions<Result> = {},
) {
  const [{ status, failure }, setState] = useState<State>({ status: 'idle' });
  const { isHere, onceHere } = useWhereabouts();

  const save = useSingleRun(async (...args: Args) => {
    const hasSessionEnded = watchSession();
    setState({ status: 'saving' });
    let result: Result;
    try {
      result = await action(...args);
    } catch (error) {
      // Whoever has signed out does not wait for it any more.
      if (hasSessionEnded()) return setState({ status: 'idle' });
      const text = explain?.(error);
      setState({ status: 'failed', failure: text });
      if (text !== undefined && isHere()) reportFailure(error);
      else tellFailure(error, text);
      return;
    }
    setState({ status: 'saved' });
    if (success && !isHere()) notify({ type: 'success', heading: success });
    if (next) onceHere(() => next(result));
  });

  return {
    save,
    isSaving: status === 'saving',
    isSaved: status === 'saved',
    hasFailed: status === 'failed',
    failure,
    /** Takes a failure, or a success, off the screen. */
    reset: () => setState({ status: 'idle' }),
  };
}
