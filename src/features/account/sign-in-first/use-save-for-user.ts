import { useState } from 'react';

import { useHeldFields } from '@/design-system/pressable';
import { useSave, type SaveOptions, type Saved } from '@/features/common/saving';
import type { PostAuthenticationAction } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import { signInFirst } from './sign-in-first';

type Options<Result> = SaveOptions<Result> & {
  /** What a signed-out user takes up again after the sign-in. */
  afterSignIn: PostAuthenticationAction;
  /** Takes away what would lie over the sign-in screen. */
  makeWay?: () => void;
};

/** `useSave` for what is stored with a user. Whoever is signed out is led to sign-in, and nothing is saved yet. */
export function useSaveForUser<Args extends unknown[], Result extends Saved>(
  action: (...args: Args) => Promise<Result>,
  { afterSignIn, makeWay, ...options }: Options<Result>,
) {
  const { save, isSaving, ...state } = useSave(action, options);
  const [isAsking, setIsAsking] = useState(false);
  useHeldFields(isAsking);

  const saveForUser = useSingleRun(async (...args: Args) => {
    setIsAsking(true);
    const user = await signInFirst({ action: afterSignIn, run: () => save(...args) });
    setIsAsking(false);
    if (user === 'out') makeWay?.();
  });

  return { ...state, save: saveForUser, isSaving: isSaving || isAsking };
}
