export { createExperimentClient } from './create-experiment-client';
export type { ExperimentClient, Exposure, Variant } from './types';
