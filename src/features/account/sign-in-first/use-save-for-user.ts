import { useSave, type SaveOptions, type Saved } from '@/features/common/saving';
import type { PostAuthenticationAction } from '@/navigation';
import { SessionOverError } from '@/services/network';

import { signInFirst } from './sign-in-first';

type Options<Result> = SaveOptions<Result> & {
  /** What a signed-out user takes up again after the sign-in. */
  afterSignIn: PostAuthenticationAction;
  /** Takes away what would lie over the sign-in screen. */
  makeWay?: () => void;
};

/** `useSave` for what is stored with a user. When signed out, it opens sign-in and saves nothing yet. */
export function useSaveForUser<Args extends unknown[], Result extends Saved>(
  action: (...args: Args) => Promise<Result>,
  { afterSignIn, makeWay, ...options }: Options<Result>,
) {
  return useSave(async (...args: Args) => {
    let saving: Promise<Result> | undefined;
    const hasUser = await signInFirst({ action: afterSignIn, run: () => (saving = action(...args)) });
    if (!hasUser) makeWay?.();
    // Nothing was saved, as sign-in has opened instead. `useSave` shows no failure for this error.
    if (!saving) throw new SessionOverError();
    return saving;
  }, options);
}
