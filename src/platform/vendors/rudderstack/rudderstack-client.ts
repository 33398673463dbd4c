import { RUDDERSTACK_DATA_PLANE_URL, RUDDERSTACK_WRITE_KEY } from '@/config';

import type { RudderStackClient } from './types';

// The library ships its sources in place of declarations, and they fail our compiler's checks.
// Import its types instead of these once it has declarations.
type Library = {
  RUDDER_LOG_LEVEL: { WARN: number };
  default: {
    setup(writeKey: string, configuration: { dataPlaneUrl: string; logLevel: number }): Promise<void>;
    track(name: string, properties: Record<string, unknown>): Promise<void>;
    identify(userId: string, traits: Record<string, unknown>, options: object): Promise<void>;
    reset(clearAnonymousId: boolean): Promise<void>;
    flush(): Promise<void>;
    getRudderContext(): Promise<{ traits?: Record<string, unknown> } | null>;
    getSessionId(): Promise<number | null>;
  };
};

let client: Library['default'] | undefined;

export const rudderStackClient: RudderStackClient = {
  async setUp() {
    if (!RUDDERSTACK_WRITE_KEY || !RUDDERSTACK_DATA_PLANE_URL) return;

    const library: Library = require('@rudderstack/rudder-sdk-react-native');
    await library.default.setup(RUDDERSTACK_WRITE_KEY, {
      dataPlaneUrl: RUDDERSTACK_DATA_PLANE_URL,
      logLevel: library.RUDDER_LOG_LEVEL.WARN,
    });
    client = library.default;
  },
  track: async (name, properties) => client?.track(name, properties),
  identify: async (userId, traits) => client?.identify(userId, traits, {}),
  // The anonymous id is the device's, and stays.
  forgetUser: async () => client?.reset(false),
  flush: async () => client?.flush(),
  async getAnonymousId() {
    const id = (await client?.getRudderContext())?.traits?.anonymousId;
    return typeof id === 'string' ? id : undefined;
  },
  getSessionId: async () => (await client?.getSessionId()) ?? null,
};
