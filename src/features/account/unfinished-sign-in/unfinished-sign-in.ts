import { SCREEN, type PostAuthenticationAction, type RootRoute } from '@/navigation';
import { isBoolean, isText, recordOf } from '@/state/persistence';
import { passingItem, StorageKeys } from '@/storage';

type UnfinishedSignIn = {
  email: string;
  /** What the user was doing when they were asked to sign in. */
  action?: PostAuthenticationAction;
  /** The address is new to us, and is offered the marketing opt-out. */
  hasSoftOptIn: boolean;
  hasOptedOut: boolean;
};

/** For as long as a passcode is asked for: Android may end the app while the user looks for it in their mail. */
export const unfinishedSignIn = passingItem<UnfinishedSignIn>(
  StorageKeys.UNFINISHED_SIGN_IN,
  10 * 60_000,
  recordOf({ email: isText, hasSoftOptIn: isBoolean, hasOptedOut: isBoolean }),
);

/** What a start opens above the home screen. The sign-in screen itself finds where it was. */
export function getUnfinishedRoutes(): RootRoute[] {
  const unfinished = unfinishedSignIn.read();
  if (!unfinished) return [];
  const { action } = unfinished;
  return [{ name: SCREEN.AUTHENTICATION, params: { authenticationType: 'sign-in', action } }];
}
