import type { AppleAnswer } from './types';

/** Android has no Sign in with Apple. */
export const IS_APPLE_SIGN_IN_AVAILABLE: boolean = false;

/** Resolves to nothing when the user cancels, and wherever there is no Apple client. */
export async function appleLoginSDK(): Promise<AppleAnswer | undefined> {
  return undefined;
}
