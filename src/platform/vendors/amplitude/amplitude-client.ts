import type * as Library from '@amplitude/analytics-react-native';

import { AMPLITUDE_API_KEY, USES_DEMO_SERVER } from '@/config';

import type { AmplitudeClient } from './types';

let client: typeof Library | undefined;

export const amplitudeClient: AmplitudeClient = {
  async setUp(deviceId) {
    // The key has a default, and what happens in the demo is nobody's real behaviour.
    if (!AMPLITUDE_API_KEY || USES_DEMO_SERVER) return;

    const library: typeof Library = require('@amplitude/analytics-react-native');
    await library.init(AMPLITUDE_API_KEY, undefined, { serverZone: 'EU', deviceId }).promise;
    client = library;
  },
  setSessionId: (sessionId) => client?.setSessionId(sessionId),
};
