import type * as Library from '@amplitude/analytics-react-native';

import { AMPLITUDE_API_KEY, USES_DEMO_SERVER } from '@/config';

import type { AmplitudeClient } from './types';

let client: typeof Library | undefined;

// The key has a default, so the demo is excluded here: its events are no real user's.
const isEnabled = () => Boolean(AMPLITUDE_API_KEY) && !USES_DEMO_SERVER;

export const amplitudeClient: AmplitudeClient = {
  isEnabled,
  async setUp(deviceId) {
    if (!isEnabled()) return;

    const library: typeof Library = require('@amplitude/analytics-react-native');
    await library.init(AMPLITUDE_API_KEY, undefined, { serverZone: 'EU', deviceId }).promise;
    client = library;
  },
  setSessionId: (sessionId) => client?.setSessionId(sessionId),
  getSessionId: () => client?.getSessionId(),
};
