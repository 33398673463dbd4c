import { createExperimentClient, type ExperimentClient, type Variant } from '@/platform/vendors/experiments';
import { setSentryContext } from '@/services/crash-reporting';

import {
  AMPLITUDE_FLAG_DEFAULTS,
  DEFAULT_VARIANT,
  FLAG_SWITCH_VALUES,
  type AmplitudeFlag,
  type FeatureFlag,
} from './amplitude-flag';
import { CustomExposureTrackingProvider } from './custom-exposure-tracking-provider';

const FETCH_TIMEOUT_MS = 5000;

let client: ExperimentClient | undefined;

export function getAmplitudeExperimentClient(): ExperimentClient {
  client ??= createExperimentClient({
    fetchTimeoutMillis: FETCH_TIMEOUT_MS,
    exposureTrackingProvider: new CustomExposureTrackingProvider(),
  });
  return client;
}

export function getVariant(flag: AmplitudeFlag): Variant {
  return getAmplitudeExperimentClient().variant(flag, AMPLITUDE_FLAG_DEFAULTS[flag]);
}

export function getAllVariants(): Record<string, Variant> {
  return getAmplitudeExperimentClient().all();
}

export function isFlagOn(flag: FeatureFlag): boolean {
  return getVariant(flag).value === FLAG_SWITCH_VALUES[flag];
}

export function setSentryFeatureFlags(): void {
  const values = Object.entries(getAllVariants()).map(([flag, { value }]) => [
    flag,
    value ?? DEFAULT_VARIANT,
  ]);
  setSentryContext('featureFlags', Object.fromEntries(values));
}
