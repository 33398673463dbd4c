import { reportToDemo } from '@/platform/vendors/demo-services';

import type { RudderStackClient } from './types';

/** A session lasts as long as the page. */
const SESSION_ID = Math.floor(Date.now() / 1000);

/** Sends at once and keeps no identity of its own: the app makes its anonymous id. */
export const rudderStackClient: RudderStackClient = {
  setUp: async () => undefined,
  track: async (name, properties) => reportToDemo('rudderstack', name, properties),
  identify: async (userId, traits) => reportToDemo('rudderstack', 'identify', { userId, traits }),
  forgetUser: async () => undefined,
  flush: async () => undefined,
  getAnonymousId: async () => undefined,
  getSessionId: async () => SESSION_ID,
};
