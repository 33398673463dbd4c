import type * as Library from '@rudderstack/rudder-sdk-react-native';

import { RUDDERSTACK_DATA_PLANE_URL, RUDDERSTACK_WRITE_KEY } from '@/config';

import type { RudderStackClient } from './types';

let client: typeof Library.default | undefined;

export const rudderStackClient: RudderStackClient = {
  async setUp() {
    if (!RUDDERSTACK_WRITE_KEY || !RUDDERSTACK_DATA_PLANE_URL) return;

    const library: typeof Library = require('@rudderstack/rudder-sdk-react-native');
    await library.default.setup(RUDDERSTACK_WRITE_KEY, {
      dataPlaneUrl: RUDDERSTACK_DATA_PLANE_URL,
      logLevel: library.RUDDER_LOG_LEVEL.WARN,
    });
    client = library.default;
  },
  track: async (name, properties) => client?.track(name, properties),
  identify: async (userId, traits) => client?.identify(userId, traits, {}),
  flush: async () => client?.flush(),
  async getAnonymousId() {
    const id = (await client?.getRudderContext())?.traits?.anonymousId;
    return typeof id === 'string' ? id : undefined;
  },
  getSessionId: async () => (await client?.getSessionId()) ?? null,
};
