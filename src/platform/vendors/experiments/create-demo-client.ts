import { readFromDemo } from '@/platform/vendors/demo-services';

import type { ExperimentClient, ExperimentOptions, Variant } from './types';

/** The demo's flags are plain switches that belong to no experiment, so there are no exposures to track. */
export function createDemoClient({ fetchTimeoutMillis }: ExperimentOptions): ExperimentClient {
  let variants: Record<string, Variant> = {};

  return {
    async start() {
      const values = await readFromDemo('flags', fetchTimeoutMillis);
      variants = Object.fromEntries(Object.entries(values).map(([flag, value]) => [flag, { value }]));
    },
    variant: (flag, fallback) => variants[flag] ?? { value: fallback },
    all: () => variants,
  };
}
