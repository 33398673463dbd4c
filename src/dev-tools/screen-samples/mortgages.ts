import type { Samples } from './types';

export const mortgagesSamples: Samples = {};
