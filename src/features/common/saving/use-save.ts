import { useRef, useState } from 'react';

import { useLockFields } from '@/design-system/pressable';
import { useSheetManager } from '@/design-system/sheet';
import { notify, notifyFailure } from '@/design-system/toast';
import { signInAgain } from '@/features/common/sign-in-again';
import { useWhereabouts } from '@/features/common/whereabouts';
import type { PostAuthenticationAction } from '@/navigation';
import { useLastUserId } from '@/services/current-user';
import { hasSession, SessionOverError, watchSession } from '@/services/network';
import { useSingleRun } from '@/utils/hooks';

import { reportFailure } from './tell-failure';

type Outcome<Args> = { status: 'idle' | 'saving' | 'saved' | 'failed'; args?: Args; failure?: string };

const IDLE = { status: 'idle' } as const;

/** False and null would pass for a success, so they don't compile. What the server refuses has to reject. */
type Saved = object | string | true | void;

type SuccessToast = {
  /** "elsewhere" suits a screen that shows the success itself: users who still look at it get no toast. */
  when: 'always' | 'elsewhere';
  /** Default: "success". */
  type?: 'success' | 'info';
  heading: string;
  /** Default: the name of what was saved, if the user looks at something else. */
  text?: string;
};

export type SaveOptions<Result> = {
  /**
   * Navigates on after a success. If the user looks at another screen above, or at another record on this one, it waits
   * until they return. If they have left the screen, it never runs.
   */
  next?: (result: Result) => void;
  /** Without it a success raises no toast. */
  successToast?: SuccessToast | ((result: Result) => SuccessToast);
  /** What the screen says about a failure, by drawing `failure`. Without it a toast does. */
  explain?: (error: unknown) => string;
  /**
   * The name of what is saved, for a toast that comes when the user looks at something else. Default: the home or
   * search of the screen. A sheet has none.
   */
  about?: string | null;
  /** What that toast says of a failure. Default: that a change to it was not saved. */
  describeFailure?: (name: string) => string;
  /** What goes on after a sign-in, if the save needs one. Without it the same user comes back to the button. */
  afterSignIn?: PostAuthenticationAction;
};

const describeLostChange = (name: string) => `We couldn’t save your change to ${name}.`;

/**
 * For a button that saves. `action` rejects unless everything is stored, and one runs at a time for each record: a
 * press meanwhile is dropped, and the fields around it can't be changed. A failure is always shown, also when the user
 * has gone elsewhere. Where a `change` finds nobody signed in, sign-in opens above the screen, which stays as it is.
 */
export function useSave<Args extends unknown[], Result extends Saved>(
  action: (...args: Args) => Promise<Result>,
  {
    next,
    successToast,
    explain,
    about,
    describeFailure = describeLostChange,
    afterSignIn,
  }: SaveOptions<Result> = {},
) {
  const userId = useLastUserId();
  const { record, getRecordName, isHere, onceHere } = useWhereabouts();
  const sheets = useSheetManager();
  // Saves of two records can overlap. Only the latest press is shown.
  const latestPress = useRef<object>(null);
  // The screen may show another record by now, of which nothing was saved.
  const [shown, setShown] = useState<{ record?: string; outcome: Outcome<Args> }>({ record, outcome: IDLE });
  const { status, args, failure }: Outcome<Args> = shown.record === record ? shown.outcome : IDLE;

  useLockFields(status === 'saving');

  /** Users who still look at what they have saved need no name of it. */
  const getNameElsewhere = () => (isHere() ? undefined : (about ?? getRecordName()));

  function tellSuccess({ when, type = 'success', heading, text = getNameElsewhere() }: SuccessToast) {
    if (when === 'always' || !isHere()) notify({ type, heading, text });
  }

  const save = useSingleRun(async (...toSave: Args) => {
    const press = {};
    const hasUserLeft = watchSession();
    latestPress.current = press;
    const show = (outcome: Outcome<Args>) => {
      if (latestPress.current === press) setShown({ record, outcome });
    };

    show({ status: 'saving', args: toSave });
    const [outcome] = await Promise.allSettled([action(...toSave)]);
    // Another user is signed in by now, and must not hear of it.
    if (hasUserLeft() && hasSession()) return show(IDLE);
    if (outcome.status === 'rejected') {
      const error: unknown = outcome.reason;
      if (error instanceof SessionOverError) {
        show(IDLE);
        // A user who has signed out by themselves is on another screen, and is not asked to sign in again.
        if (isHere()) signInAgain({ sheets, userId, errand: afterSignIn });
        return;
      }
      const text = explain?.(error);
      show({ status: 'failed', failure: text });
      reportFailure(error);
      const name = getNameElsewhere();
      if (text === undefined) notifyFailure(name && describeFailure(name));
      else if (!isHere()) notify({ type: 'error', heading: text, text: name });
      return;
    }
    show({ status: 'saved', args: toSave });
    const toast = typeof successToast === 'function' ? successToast(outcome.value) : successToast;
    if (toast) tellSuccess(toast);
    if (next) onceHere(() => next(outcome.value));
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
