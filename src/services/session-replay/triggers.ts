/*
 * Listens for replay triggers while personalised cookies are allowed and the measurement flag is
 * on, and starts a recording at the rate given. Withdrawn consent drops the listener and ends the
 * recording; the flag going off only drops the listener.
 */
import { useEffect } from 'react';

import { replayClient } from '@/platform/vendors/replay';
import { useCookieConsent } from '@/services/cookie-consent';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { startSessionReplay, stopSessionReplay } from './start-session-replay';

function useGtmSessionReplay(enabled: boolean): void {
  const isMeasured = useIsFlagOn(AmplitudeFlag.SESSION_REPLAY_MEASUREMENT);

  useEffect(() => {
    if (!enabled || !isMeasured) return;
    // What `onTrigger` returns becomes the effect's clean-up.
    return replayClient.onTrigger(({ sampleRate }) => void startSessionReplay(sampleRate));
  }, [enabled, isMeasured]);
}

/** Lets the tag manager record the session for as long as the user allows personalised cookies. */
export function useAmplitudeEngagement(): void {
  const isAllowed = useCookieConsent().personalised;
  useGtmSessionReplay(isAllowed);

  useEffect(() => {
    if (!isAllowed) void stopSessionReplay();
  }, [isAllowed]);
}
