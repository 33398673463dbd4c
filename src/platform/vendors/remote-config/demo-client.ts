import { readFromDemo } from '@/platform/vendors/demo-services';

import type { RemoteConfigClient } from './types';

let values: Record<string, string> = {};

/** Fetches at every start, whatever the interval, so that a change on the demo page shows after a reload. */
export const demoClient: RemoteConfigClient = {
  async fetchAndActivate(defaults, { fetchTimeoutMillis }) {
    values = defaults;
    const changed = await readFromDemo('remote-config', fetchTimeoutMillis);
    values = { ...defaults, ...changed };
  },
  getString: (key) => values[key] ?? '',
};
