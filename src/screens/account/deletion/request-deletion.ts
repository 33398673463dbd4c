import { AuthenticationNetwork, PRIVACY_CONTACT_EMAIL } from '@/config';
import { signOut } from '@/features/account/sign-out';
import { REVOKE_APPLE_TOKEN_MUTATION } from '@/graphql';
import { openEmailClient } from '@/platform/system/mail';
import type { KnownUser } from '@/services/current-user';
import { RefusedError, send } from '@/services/network';
import { appleLoginSDK, IS_APPLE_SIGN_IN_AVAILABLE } from '@/services/sign-in';
import { logger } from '@/utils/logger';

function deleteEmailBody({ email, userId }: KnownUser): string {
  return [
    'Please delete my Quarvo account and the personal data that you hold about me.',
    '',
    `Email address: ${email ?? ''}`,
    `User ID: ${userId}`,
  ].join('\r\n');
}

/** False when the user cancelled. The privacy team can delete the account with the token still valid. */
async function revokeAppleToken(): Promise<boolean> {
  if (!IS_APPLE_SIGN_IN_AVAILABLE) {
    logger.info('Sign in with Apple is not available here; the Apple token is not revoked');
    return true;
  }
  const authorizationCode = (await appleLoginSDK())?.authorizationCode;
  if (!authorizationCode) return false;

  try {
    await send(REVOKE_APPLE_TOKEN_MUTATION, { input: { authorizationCode, appBundleId: '' } });
  } catch (error) {
    if (!(error instanceof RefusedError)) throw error;
    logger.error(error.message);
  }
  return true;
}

/**
 * The app deletes nothing itself: it opens a mail to the privacy team, and signs out. Answers false when
 * the user cancelled, and rejects, with the user still signed in, when the mail could not be opened.
 */
export async function requestDeletion(user: KnownUser): Promise<boolean> {
  if (user.registrationSources?.includes(AuthenticationNetwork.APPLE)) {
    const isConfirmed = await revokeAppleToken();
    if (!isConfirmed) return false;
  }

  await openEmailClient({
    email: PRIVACY_CONTACT_EMAIL,
    subject: 'GDPR account deletion',
    body: deleteEmailBody(user),
  });
  await signOut({ deletedUserId: user.userId ?? undefined });
  return true;
}
