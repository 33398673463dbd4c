import { useState } from 'react';

import { notify } from '@/design-system/toast';
import { askForUser, getSignedInUserId, useFreshUser } from '@/services/current-user';
import { delay } from '@/utils/async';
import { useLatest } from '@/utils/hooks';

import { isMarketingOptOutOffered, updateNewsletterConsent, type User } from './newsletter-consent';

/** Long enough for the words about the enquiry itself to have been read. */
const NEXT_ATTEMPT_MS = 5000;
const READING_MS = 6000;

const HOW_ELSE = {
  signedIn: 'Your enquiry has been sent. You can opt out in Account, under “Marketing preferences”.',
  signedOut: 'Your enquiry has been sent. Our Privacy Notice says how else to opt out.',
};

async function storeOptOut({ loggedIn, userId }: User, email: string): Promise<void> {
  async function attempt() {
    if (loggedIn && getSignedInUserId() !== userId)
      throw new Error('The user left before an opt-out was sent');
    await updateNewsletterConsent({ hasOptedOut: true, isUserLoggedIn: loggedIn, email });
  }
  try {
    await attempt().catch(() => delay(NEXT_ATTEMPT_MS).then(attempt));
  } catch {
    notify({
      type: 'error',
      heading: 'We couldn’t store your marketing choice',
      text: loggedIn ? HOW_ELSE.signedIn : HOW_ELSE.signedOut,
      visibilityTime: READING_MS,
    });
  }
}

/** An empty box agrees only for somebody who would still be asked. Where the server can't say so, nothing is stored. */
async function storeAgreement(user: User, email: string): Promise<void> {
  const now = user.loggedIn ? (await askForUser())?.user : user;
  if (now?.userId !== user.userId || !isMarketingOptOutOffered(now)) return;
  // Whoever has pressed nothing isn't told of a failure either.
  await updateNewsletterConsent({ hasOptedOut: false, isUserLoggedIn: user.loggedIn, email }).catch(() => {});
}

/**
 * The opt-out of our own marketing, on a form that sends something else. The user may have opted out or subscribed on
 * another device, so the box is offered once the server has said that they haven't: since the form has opened, or the
 * step of it that holds the box.
 */
export function useMarketingOptOut({ isStepOpen = true } = {}) {
  const { user, isFresh } = useFreshUser({ wanted: isStepOpen });
  const isExpected = isMarketingOptOutOffered(user);
  const isOffered = isExpected && isFresh;
  const [hasOptedOut, setHasOptedOut] = useState(false);
  const latest = useLatest({ hasOptedOut, user });

  return {
    /** Offered, unless the server is about to say otherwise: the form keeps its order meanwhile. */
    isExpected,
    isOffered,
    checkbox: { value: hasOptedOut, onValueChange: setHasOptedOut },
    /** For once the form has been accepted, which has not failed if this does. Never rejects, nor need it be waited for. */
    async storeChoice(email: string): Promise<void> {
      // The box lies under the button, and may have been ticked while the form was on its way.
      const choice = latest.current;
      if (choice.hasOptedOut && choice.user) await storeOptOut(choice.user, email);
      else if (isOffered && user) await storeAgreement(user, email);
    },
  };
}
