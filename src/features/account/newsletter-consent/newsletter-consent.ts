import {
  UPDATE_USER_PREFERENCES_MUTATION,
  UPDATED_UNREGISTERED_USER_PREFERENCES_MUTATION,
  type FetchUserQuery,
} from '@/graphql';
import { send } from '@/services/network';
import { logger } from '@/utils/logger';

import { hasFirstPartyMarketingSoftOptOutExpired } from './opt-out-timestamp';
import { isWaiting, type Person } from './waiting-list';

const EMAIL_NEWSLETTER_CONSENT_ID = 22;

export type User = FetchUserQuery['user'];

export const toPerson = ({ userId }: User, email: string): Person => userId ?? email;

/** Whether the server knows of neither a subscription nor an opt-out. */
export function isUndecided({ emailPreferences, hasOptedOutOfFirstParty }: User): boolean {
  const isSubscribed = emailPreferences?.some(
    (preference) => preference?.name === 'email_newsletter' && preference.selected,
  );
  return !isSubscribed && !hasOptedOutOfFirstParty;
}

/** Nobody who has subscribed or opted out is asked again, nor a user who is not known yet (`undefined`). */
export function isMarketingOptOutOffered(user: User | undefined): boolean {
  if (user === undefined) return false;
  if (!user?.loggedIn) return hasFirstPartyMarketingSoftOptOutExpired();
  return isUndecided(user) && !isWaiting(toPerson(user, ''));
}

/** Rejects unless the server has stored it. */
export async function storeNewsletterConsent(person: Person, agreed: boolean): Promise<void> {
  const input = { consents: [{ id: EMAIL_NEWSLETTER_CONSENT_ID, agreed }], isLegacyConsents: false };
  const context = { emailNewsletterConsentId: EMAIL_NEWSLETTER_CONSENT_ID, emailNewsletterConsent: agreed };

  if (typeof person === 'number') {
    logger.info('User is logged in, updating user consents', context);
    await send(UPDATE_USER_PREFERENCES_MUTATION, { input });
    logger.info('User consents updated successfully', context);
  } else {
    logger.info('User is not logged in, updating unregistered user consents', context);
    await send(UPDATED_UNREGISTERED_USER_PREFERENCES_MUTATION, { input: { ...input, email: person } });
    logger.info('Unregistered user consents updated successfully', context);
  }
}
