import { useReactiveVar } from '@apollo/client/react';
import { useEffect } from 'react';

import { replayClient } from '@/platform/vendors/replay';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { REACTIVE_VARIABLE } from '@/services/network';

import { startSessionReplay, stopSessionReplay } from './start-session-replay';

function useGtmSessionReplay(enabled: boolean): void {
  const isMeasured = useIsFlagOn(AmplitudeFlag.SESSION_REPLAY_MEASUREMENT);

  useEffect(() => {
    if (!enabled || !isMeasured) return;
    return replayClient.onTrigger(({ sampleRate }) => void startSessionReplay(sampleRate));
  }, [enabled, isMeasured]);
}

/** Lets the tag manager record the session for as long as the user allows personalised cookies. */
export function useAmplitudeEngagement(): void {
  const isAllowed = Boolean(useReactiveVar(REACTIVE_VARIABLE.cookiePreferences)?.personalised);
  useGtmSessionReplay(isAllowed);

  useEffect(() => {
    if (!isAllowed) void stopSessionReplay();
  }, [isAllowed]);
}
