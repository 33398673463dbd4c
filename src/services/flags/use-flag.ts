import { useMemo } from 'react';

import type { Variant } from '@/platform/vendors/experiments';

import { FLAG_SWITCH_VALUES, type AmplitudeFlag, type FeatureFlag } from './amplitude-flag';
import { getVariant } from './variants';

/** The variant as it was at mount: a screen never changes its shape under the user's hands. */
function useFlag(flag: AmplitudeFlag): Variant {
  return useMemo(() => getVariant(flag), [flag]);
}

export function useIsFlagOn(flag: FeatureFlag): boolean {
  return useFlag(flag).value === FLAG_SWITCH_VALUES[flag];
}
