import { amplitudeClient } from '@/platform/vendors/amplitude';
import { rudderStackClient } from '@/platform/vendors/rudderstack';

import { getAnonymousId } from './anonymous-id';

export function initializeRudderstack(): Promise<void> {
  return rudderStackClient.setUp();
}

export async function initAmplitudeAnalytics(): Promise<void> {
  await amplitudeClient.setUp(getAnonymousId());

  // Both count the same session: RudderStack in seconds, Amplitude in milliseconds.
  const sessionId = await rudderStackClient.getSessionId();
  if (sessionId !== null) amplitudeClient.setSessionId(sessionId * 1000);
}
