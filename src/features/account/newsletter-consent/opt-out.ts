import { CombinedGraphQLErrors } from '@apollo/client';

import { USER } from '@/graphql';
import { getSignedInUserId, type KnownUser } from '@/services/current-user';
import { refetchQuery } from '@/services/network';

import { inTurnOf, isUndecided, storeNewsletterConsent, toPerson } from './newsletter-consent';
import { setFirstPartyMarketingOptOutTimestampToNow } from './opt-out-timestamp';
import { isWaiting, readWaiting, setWaiting, type Person } from './waiting-list';

async function attempt(person: Person): Promise<void> {
  if (typeof person === 'number' && getSignedInUserId() !== person) throw new Error('The user has left');
  await inTurnOf(person, async (send) => {
    // An earlier attempt may have ended well by now, or the user have subscribed.
    if (isWaiting(person)) await storeNewsletterConsent(send, person, false);
    setWaiting(person, false);
  });
}

/** The fields of `USER` that tell what the user has decided. */
const DECISION_FIELDS = ['emailPreferences', 'hasOptedOutOfFirstParty'];

/** Whether the server could not say what the user has decided. They may have subscribed since, so the opt-out waits. */
const isUnclear = (error: unknown) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(({ path }) => !path || path.some((part) => DECISION_FIELDS.includes(String(part))));

/** Sends an opt-out again, or drops it if the server has stored a choice by now, perhaps from another device. */
async function attemptAgain(person: Person): Promise<void> {
  if (typeof person === 'number') {
    // Right after a sign-in, the phone doesn't know yet who the user is.
    const { data, error } = await refetchQuery({ query: USER, errorPolicy: 'all' });
    if (isUnclear(error)) throw new Error('The user may have decided otherwise');
    if (data?.user.userId !== person) throw new Error('The user has left');
    if (!isUndecided(data.user)) return setWaiting(person, false);
  }
  await attempt(person);
}

/**
 * Notes an opt-out at once, so that neither a lost connection nor a closed app undoes it, and sends it, a second time
 * after `pause` if need be. Rejects unless the server has stored it, which is then tried again on later occasions.
 */
export async function optOut(user: KnownUser, email: string, pause: () => Promise<void>): Promise<void> {
  const person = toPerson(user, email);
  setWaiting(person, true);
  if (!user.loggedIn) setFirstPartyMarketingOptOutTimestampToNow();
  try {
    await attempt(person);
  } catch {
    await pause();
    await attemptAgain(person);
  }
}

/** For each occasion on which the server may be reached. Never rejects: a refusal is reported where it is sent. */
export async function sendWaitingOptOuts(): Promise<void> {
  for (const person of readWaiting()) await attemptAgain(person).catch(() => {});
}
