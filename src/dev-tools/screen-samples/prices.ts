import type { Samples } from './types';

export const pricesSamples: Samples = {};
