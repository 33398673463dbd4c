import { reportToDemo } from '@/platform/vendors/demo-services';

import type { RudderStackClient } from './types';

/** Sends at once and keeps no identity of its own: the app makes its anonymous id. */
export const rudderStackClient: RudderStackClient = {
  setUp: async () => undefined,
  track: async (name, properties) => reportToDemo('rudderstack', name, properties),
  identify: async (userId, traits) => reportToDemo('rudderstack', 'identify', { userId, traits }),
  flush: async () => undefined,
  getAnonymousId: async () => undefined,
  getSessionId: async () => null,
};
