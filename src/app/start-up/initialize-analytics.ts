import { APP_INFO } from '@/platform/system/device';
import {
  ensureAnonymousId,
  findAnonymousId,
  getAnonymousId,
  initAmplitudeAnalytics,
  initializeRudderstack,
  setAnonymousIdUserProperty,
  setDefaultAnalyticsConsent,
  setRudderstackAnonymousIdToStorage,
} from '@/services/analytics';
import { setSentryUser } from '@/services/crash-reporting';
import { getAmplitudeExperimentClient } from '@/services/flags';
import { setUpRemoteConfig } from '@/services/remote-config';
import { storage, StorageKeys } from '@/storage';

import { step } from './step';

async function runFirstTimeInit(): Promise<void> {
  const results = [
    await step('RudderStack anonymous id', setRudderstackAnonymousIdToStorage),
    await step('own anonymous id', ensureAnonymousId),
    await step('crash-report user', () => setSentryUser({ userId: getAnonymousId() })),
    await step('Firebase user property', () => setAnonymousIdUserProperty(getAnonymousId())),
  ];
  if (!storage.contains(StorageKeys.APOLLO_COOKIE_PREFERENCES)) {
    results.push(await step('default consent', setDefaultAnalyticsConsent));
  }
  if (results.every(Boolean)) storage.set(StorageKeys.FIRST_TIME_INIT_COMPLETED, true);
}

async function startExperiments(): Promise<void> {
  await getAmplitudeExperimentClient().start({
    device_id: getAnonymousId(),
    user_properties: { deviceVersion: APP_INFO.version, buildNumber: APP_INFO.buildNumber },
  });
}

export async function initializeAnalytics(): Promise<void> {
  await step('RudderStack', initializeRudderstack);

  if (!storage.getBoolean(StorageKeys.FIRST_TIME_INIT_COMPLETED) || !findAnonymousId()) {
    await runFirstTimeInit();
  }
  await step('Amplitude', initAmplitudeAnalytics);

  // The two round trips that the first screen waits for; neither needs the other.
  await Promise.all([
    step('experiments', startExperiments, { quiet: true }),
    step('remote configuration', setUpRemoteConfig),
  ]);
}
