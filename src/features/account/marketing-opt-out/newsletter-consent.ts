/*
 * Decides whether to offer the marketing opt-out, and stores the choice. Signed-in users are
 * judged by their preferences on the server, others by the time of their last opt-out. The choice
 * likewise goes through one of two mutations, and only the one for signed-out users carries the
 * email.
 */
import {
  UPDATE_USER_PREFERENCES_MUTATION,
  UPDATED_UNREGISTERED_USER_PREFERENCES_MUTATION,
  type FetchUserQuery,
} from '@/graphql';
import { send } from '@/services/network';
import { logger } from '@/utils/logger';

import {
  hasFirstPartyMarketingSoftOptOutExpired,
  setFirstPartyMarketingOptOutTimestampToNow,
} from './opt-out-timestamp';

const EMAIL_NEWSLETTER_CONSENT_ID = 22;

export type User = FetchUserQuery['user'];

/** Nobody who has subscribed or opted out is asked again, nor a user who is not known yet (`undefined`). */
export function isMarketingOptOutOffered(user: User | undefined): boolean {
  if (user === undefined) return false;
  if (!user?.loggedIn) return hasFirstPartyMarketingSoftOptOutExpired();

  // A missing list counts as not subscribed, and null entries are passed over.
  const isSubscribed = user.emailPreferences?.some(
    (preference) => preference?.name === 'email_newsletter' && preference.selected,
  );
  return !isSubscribed && !user.hasOptedOutOfFirstParty;
}

type Choice = { hasOptedOut: boolean; isUserLoggedIn: boolean; email: string };

/** Rejects unless the server has stored it. */
export async function updateNewsletterConsent({ hasOptedOut, isUserLoggedIn, email }: Choice): Promise<void> {
  // A ticked box, `hasOptedOut` true, is sent as `agreed` false.
  const agreed = !hasOptedOut;
  const input = { consents: [{ id: EMAIL_NEWSLETTER_CONSENT_ID, agreed }], isLegacyConsents: false };
  const context = { emailNewsletterConsentId: EMAIL_NEWSLETTER_CONSENT_ID, emailNewsletterConsent: agreed };

  if (isUserLoggedIn) {
    logger.info('User is logged in, updating user consents', context);
    await send(UPDATE_USER_PREFERENCES_MUTATION, { input });
    logger.info('User consents updated successfully', context);
  } else {
    logger.info('User is not logged in, updating unregistered user consents', context);
    // Set before the send, so it holds even when the send rejects. Agreeing leaves it as it was.
    if (hasOptedOut) setFirstPartyMarketingOptOutTimestampToNow();
    await send(UPDATED_UNREGISTERED_USER_PREFERENCES_MUTATION, { input: { ...input, email } });
    logger.info('Unregistered user consents updated successfully', context);
  }
}
