import { GoogleSignin, type GoogleAnswer } from '@/platform/vendors/google-sign-in';
import { logger } from '@/utils/logger';

export function setupGoogleSigninSDK(): Promise<void> {
  return GoogleSignin.configure();
}

/** Shows the account picker. A failure is reported and resolves to nothing. */
export async function googleLoginSDK(): Promise<GoogleAnswer | undefined> {
  try {
    return await GoogleSignin.signIn();
  } catch (error) {
    logger.captureException(error);
    return undefined;
  }
}
