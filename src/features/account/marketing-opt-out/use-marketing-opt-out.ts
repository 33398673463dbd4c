import { useEffect, useState } from 'react';

import { notify } from '@/design-system/toast';
import {
  inTurnOf,
  isMarketingOptOutOffered,
  optOut,
  storeNewsletterConsent,
  toPerson,
  watchConsents,
} from '@/features/account/newsletter-consent';
import { USER } from '@/graphql';
import { fetchUser, useFetchUser, type KnownUser } from '@/services/current-user';
import { refetchQuery } from '@/services/network';
import { delay } from '@/utils/async';
import { useLatest } from '@/utils/hooks';

/** Long enough for the words about the enquiry itself to have been read. */
const NEXT_ATTEMPT_MS = 5000;
const READING_MS = 6000;

async function storeOptOut(user: KnownUser, email: string): Promise<void> {
  try {
    await optOut(user, email, () => delay(NEXT_ATTEMPT_MS));
  } catch {
    notify({
      type: 'error',
      heading: 'We couldn’t store your marketing choice yet',
      text: 'Your enquiry has been sent. The app will send your choice again by itself.',
      visibilityTime: READING_MS,
    });
  }
}

/**
 * Stores an unticked opt-out box as consent, provided that the user has still not decided, neither on the server nor by
 * a press since. If the server can't confirm that, nothing is stored.
 */
async function storeAgreement(user: KnownUser, email: string, hasPressed: () => boolean): Promise<void> {
  const person = toPerson(user, email);
  const storing = inTurnOf(person, async (send) => {
    const { data } = await refetchQuery({ query: USER });
    const isSameUser = data?.user.userId === user.userId;
    if (!isSameUser || !isMarketingOptOutOffered(data?.user) || hasPressed()) return;
    await storeNewsletterConsent(send, person, true);
  });
  // The user has not pressed the box, so a failure to store it is not shown to them.
  await storing.catch(() => {});
}

/** Whether this user's record has been fetched since the step opened. Always true when signed out (`undefined`). */
function useIsFresh(userId: number | null | undefined, isStepOpen: boolean): boolean {
  const [freshId, setFreshId] = useState<number | null>();

  useEffect(() => {
    if (userId === undefined || !isStepOpen) return;
    let isOpen = true;
    fetchUser({ fetchPolicy: 'network-only' }).then(
      (answer) => {
        if (isOpen) setFreshId(answer?.user.userId);
      },
      () => undefined,
    );
    return () => {
      isOpen = false;
      setFreshId(undefined);
    };
  }, [userId, isStepOpen]);

  return userId === freshId;
}

/**
 * The opt-out of our own marketing, on a form that sends something else. The user may have opted out or subscribed on
 * another device, so the box is offered once the server has said that they haven't: since the form has opened, or the
 * step of it that holds the box.
 */
export function useMarketingOptOut({ isStepOpen = true } = {}) {
  const user = useFetchUser().userResponse?.user;
  const isFresh = useIsFresh(user?.loggedIn ? user.userId : undefined, isStepOpen);
  const isExpected = isMarketingOptOutOffered(user);
  const isOffered = isExpected && isFresh;
  const [hasOptedOut, setHasOptedOut] = useState(false);
  const [hasPressedConsent] = useState(watchConsents);
  const latest = useLatest({ hasOptedOut, user });

  return {
    /** Offered, unless the server is about to say otherwise: the form keeps its order meanwhile. */
    isExpected,
    isOffered,
    checkbox: { value: hasOptedOut, onValueChange: setHasOptedOut, isNeverLocked: true },
    /** Call it once the form has been accepted. Never rejects, as the form has not failed if this does. */
    async storeChoice(email: string): Promise<void> {
      // The box lies under the button, and may have been ticked while the form was on its way.
      const choice = latest.current;
      // `choice.user` is missing for a moment after a sign-out.
      const person = choice.user ?? user;
      if (choice.hasOptedOut && person) await storeOptOut(person, email);
      else if (isOffered && user) await storeAgreement(user, email, hasPressedConsent);
    },
  };
}
