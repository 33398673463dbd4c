import { useState } from 'react';

import { useHideOwnSheet } from '@/design-system/sheet';
import { useSave, type SaveOptions, type Saved } from '@/features/common/saving';
import type { PostAuthenticationAction } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import { signInFirst } from './sign-in-first';

type Options<Result> = SaveOptions<Result> & {
  /** What a signed-out user takes up again after the sign-in. */
  afterSignIn: PostAuthenticationAction;
};

/** `useSave` for what is stored with a user. Whoever is signed out is led to sign-in, and nothing is saved yet. */
export function useSaveForUser<Args extends unknown[], Result extends Saved>(
  action: (...args: Args) => Promise<Result>,
  { afterSignIn, ...options }: Options<Result>,
) {
  const { save, isSaving, ...state } = useSave(action, options);
  const [isAsking, setIsAsking] = useState(false);
  const hideSheet = useHideOwnSheet();

  const saveForUser = useSingleRun(async (...args: Args) => {
    setIsAsking(true);
    const user = await signInFirst({ action: afterSignIn, run: () => save(...args) });
    setIsAsking(false);
    // It would lie over the sign-in screen.
    if (user === 'out') hideSheet();
  });

  return { ...state, save: saveForUser, isSaving: isSaving || isAsking };
}
