import { USER } from '@/graphql';
import { askForUser, getSignedInUserId } from '@/services/current-user';
import { change } from '@/services/network';

import { isUndecided, storeNewsletterConsent, toPerson, type User } from './newsletter-consent';
import { setFirstPartyMarketingOptOutTimestampToNow } from './opt-out-timestamp';
import { isWaiting, readWaiting, setWaiting, type Person } from './waiting-list';

async function attempt(person: Person): Promise<void> {
  if (typeof person === 'number' && getSignedInUserId() !== person) throw new Error('The user has left');
  await change({ query: USER }, async ({ send }) => {
    // An earlier attempt may have ended well by now, or the user have subscribed.
    if (isWaiting(person)) await storeNewsletterConsent(send, person, false);
    setWaiting(person, false);
  });
}

/**
 * Notes an opt-out at once, so that neither a lost connection nor a closed app undoes it, and gives the function that
 * sends it. That one rejects unless the server has stored it, which is then tried again on later occasions.
 */
export function optOut(user: User, email: string): () => Promise<void> {
  const person = toPerson(user, email);
  setWaiting(person, true);
  if (!user.loggedIn) setFirstPartyMarketingOptOutTimestampToNow();
  return () => attempt(person);
}

async function attemptLate(person: Person): Promise<void> {
  if (typeof person === 'number') {
    // A sign-in is an occasion too, and the phone doesn't know the user yet.
    const user = (await askForUser())?.user;
    if (user?.userId !== person) return;
    // Whoever has subscribed since then means that.
    if (!isUndecided(user)) return setWaiting(person, false);
  }
  await attempt(person);
}

/** For each occasion on which the server may be reached. Never rejects: a refusal is reported where it is sent. */
export async function sendWaitingOptOuts(): Promise<void> {
  for (const person of readWaiting()) await attemptLate(person).catch(() => {});
}
