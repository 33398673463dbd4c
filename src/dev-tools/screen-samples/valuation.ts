import { navigate, SCREEN } from '@/navigation';

import type { Samples } from './types';

const uprn = '105';

export const valuationSamples: Samples = {
  'estimate-preference': () => navigate(SCREEN.ESTIMATE_PREFERENCE, { uprn }),
  'edit-attributes': () => navigate(SCREEN.EDIT_ATTRIBUTES_SCREEN, { uprn }),
};
