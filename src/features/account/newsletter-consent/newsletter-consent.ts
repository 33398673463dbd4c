import type { ApolloCache } from '@apollo/client';

import {
  UPDATE_USER_PREFERENCES_MUTATION,
  UPDATED_UNREGISTERED_USER_PREFERENCES_MUTATION,
  USER,
  type ConsentInput,
  type FetchUserQuery,
} from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { change, type Send } from '@/services/network';
import { logger } from '@/utils/logger';

import { hasFirstPartyMarketingSoftOptOutExpired } from './opt-out-timestamp';
import { isWaiting, setWaiting, type Person } from './waiting-list';

const EMAIL_NEWSLETTER_CONSENT_ID = 22;
/** The account's settings ask about the same newsletter under an id of their own. */
const NEWSLETTER_CONSENT_IDS = [18, EMAIL_NEWSLETTER_CONSENT_ID];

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

let pressedConsents = 0;

/** Gives a test of whether the user has pressed any consent since this call. */
export function watchConsents(): () => boolean {
  const pressedBefore = pressedConsents;
  return () => pressedConsents !== pressedBefore;
}

type ConsentOptions = { isStored?: (user: User) => boolean; update?: (cache: ApolloCache) => void };

/** For the consents that a signed-in user has pressed. Rejects unless the server has stored them. */
export async function changeConsents(
  consents: ConsentInput[],
  { isStored = () => false, update }: ConsentOptions = {},
): Promise<void> {
  pressedConsents += 1;
  const userId = getSignedInUserId();
  // An opt-out that still waits to be sent gives way to a later subscription.
  const subscribes = consents.some(({ id, agreed }) => agreed && NEWSLETTER_CONSENT_IDS.includes(id));
  if (subscribes && userId !== undefined) setWaiting(userId, false);

  await change(
    { query: USER },
    ({ send }) =>
      send(UPDATE_USER_PREFERENCES_MUTATION, { input: { consents, isLegacyConsents: false } }, { update }),
    ({ user }) => isStored(user),
  );
}

/** Rejects unless the server has stored it. Must be done in a turn of the user's record. */
export async function storeNewsletterConsent(send: Send, person: Person, agreed: boolean): Promise<void> {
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
