import type { ApolloCache } from '@apollo/client';

import {
  UPDATE_USER_PREFERENCES_MUTATION,
  UPDATED_UNREGISTERED_USER_PREFERENCES_MUTATION,
  USER,
  type ConsentInput,
  type FetchUserQuery,
} from '@/graphql';
import { getSignedInUserId, type KnownUser } from '@/services/current-user';
import { change, send, type Send } from '@/services/network';
import { compact } from '@/utils/list';
import { logger } from '@/utils/logger';

import { hasFirstPartyMarketingSoftOptOutExpired } from './opt-out-timestamp';
import { isWaiting, setWaiting, type Person } from './waiting-list';

export const EMAIL_NEWSLETTER_CONSENT_ID = 22;

/** The server takes a consent by its id, which differs from form to form, and gives it back by its name. */
const TOPICS = new Map([
  [18, 'email_newsletter'],
  [EMAIL_NEWSLETTER_CONSENT_ID, 'email_newsletter'],
  [19, 'email_new_homes_offers'],
  [23, 'email_new_homes_offers'],
  [20, 'email_offers'],
  [26, 'email_offers'],
]);

export const toPerson = ({ userId }: KnownUser, email: string): Person => userId ?? email;

type EmailPreferences = FetchUserQuery['user']['emailPreferences'];

/** Whether no part of them has failed, which would read as unsubscribed. */
export const areKnown = (preferences: EmailPreferences | undefined): preferences is EmailPreferences =>
  preferences !== undefined &&
  compact(preferences).every(({ name, selected }) => name !== undefined && selected !== undefined);

/** Whether the server has said that it knows of neither a subscription nor an opt-out. */
export function isUndecided({ emailPreferences, hasOptedOutOfFirstParty }: KnownUser): boolean {
  // A field that failed is undefined, and says nothing.
  if (!areKnown(emailPreferences) || hasOptedOutOfFirstParty === undefined) return false;
  const isSubscribed = emailPreferences?.some(
    (preference) => preference?.name === 'email_newsletter' && preference.selected,
  );
  return !isSubscribed && !hasOptedOutOfFirstParty;
}

/** False for a user who has already subscribed or opted out, or who is not known yet (`undefined`). */
export function isMarketingOptOutOffered(user: KnownUser | undefined): boolean {
  if (user === undefined) return false;
  if (!user?.loggedIn) return hasFirstPartyMarketingSoftOptOutExpired();
  return isUndecided(user) && !isWaiting(toPerson(user, ''));
}

let pressedConsents = 0;

/** Returns a function that tells whether the user has pressed any consent since this call. */
export function watchConsents(): () => boolean {
  const pressedBefore = pressedConsents;
  return () => pressedConsents !== pressedBefore;
}

/** For the consents that a signed-in user has pressed. Rejects unless the server has stored them. */
export async function changeConsents(consents: ConsentInput[]): Promise<void> {
  const pressed = new Map(consents.map(({ id, agreed }) => [TOPICS.get(id), agreed]));
  pressedConsents += 1;
  const userId = getSignedInUserId();
  // An opt-out that still waits to be sent gives way to a later subscription.
  if (pressed.get('email_newsletter') && userId !== undefined) setWaiting(userId, false);

  function update(cache: ApolloCache) {
    const saved = [...pressed].map(([name = '', selected]) => ({
      __typename: 'EmailPreference' as const,
      name,
      selected,
    }));
    cache.updateQuery({ query: USER }, (data) => {
      const others = data?.user.emailPreferences?.filter((old) => !pressed.has(old?.name ?? undefined)) ?? [];
      return data && { user: { ...data.user, emailPreferences: [...saved, ...others] } };
    });
  }

  await change(
    { query: USER },
    ({ send }) =>
      send(UPDATE_USER_PREFERENCES_MUTATION, { input: { consents, isLegacyConsents: false } }, { update }),
    ({ user }) => {
      // The server stores an opt-out separately. A missing subscription alone is not an opt-out.
      const isOptOut = pressed.get('email_newsletter') === false;
      if (isOptOut && user.hasOptedOutOfFirstParty !== true) return false;
      return [...pressed].every(([topic, agreed]) => {
        // Of two with one name the later holds.
        const stored = user.emailPreferences?.findLast((preference) => preference?.name === topic);
        return stored?.selected === agreed;
      });
    },
  );
}

/**
 * Runs `store` after all earlier changes of the user's record. Somebody signed out has no such record, and is known by
 * their address.
 */
export function inTurnOf(person: Person, store: (send: Send) => Promise<void>): Promise<unknown> {
  if (typeof person === 'string') return store(send);
  return change({ query: USER }, (server) => store(server.send));
}

/** Rejects unless the server has stored it. Must be done `inTurnOf` the person. */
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
