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
let fixedVariants: Record<string, Variant> | undefined;
const decisions = new Map<AmplitudeFlag, Variant>();

export function getAmplitudeExperimentClient(): ExperimentClient {
  client ??= createExperimentClient({
    fetchTimeoutMillis: FETCH_TIMEOUT_MS,
    exposureTrackingProvider: new CustomExposureTrackingProvider(),
  });
  return client;
}

/** Keeps the variants as they are now for the rest of the run: a late answer must not switch half the app. */
export function fixVariants(): void {
  fixedVariants = { ...getAmplitudeExperimentClient().all() };
  decisions.clear();
}

function decide(flag: AmplitudeFlag): Variant {
  const experiments = getAmplitudeExperimentClient();
  const fallback = AMPLITUDE_FLAG_DEFAULTS[flag];
  if (fixedVariants) {
    const fixed = fixedVariants[flag];
    const hasChanged = fixed?.value !== experiments.all()[flag]?.value;
    // Asking the client reports an exposure, which would be untrue of a variant that came too late.
    if (hasChanged) return fixed ?? { value: fallback };
  }
  return experiments.variant(flag, fallback);
}

/** Once the variants are fixed, each flag is decided at its first read: to answer for one, the client evaluates all. */
export function getVariant(flag: AmplitudeFlag): Variant {
  const variant = decisions.get(flag) ?? decide(flag);
  if (fixedVariants) decisions.set(flag, variant);
  return variant;
}

function getAllVariants(): Record<string, Variant> {
  return fixedVariants ?? getAmplitudeExperimentClient().all();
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
