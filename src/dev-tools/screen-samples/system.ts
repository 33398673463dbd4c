import { navigate, SCREEN } from '@/navigation';

import type { Samples } from './types';

export const systemSamples: Samples = {
  offline: () => navigate(SCREEN.NETWORK_ISSUE_SCREEN),
};
