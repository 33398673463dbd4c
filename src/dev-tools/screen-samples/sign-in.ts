import { navigate, SCREEN } from '@/navigation';

import type { Samples } from './types';

export const signInSamples: Samples = {
  'weak-password': () => navigate(SCREEN.CHANGE_PASSWORD, { email: 'weak@example.com' }),
};
