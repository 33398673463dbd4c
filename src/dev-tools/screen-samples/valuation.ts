import type { Samples } from './types';

export const valuationSamples: Samples = {};
