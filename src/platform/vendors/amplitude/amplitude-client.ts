import type * as Library from '@amplitude/analytics-react-native';

import { AMPLITUDE_API_KEY } from '@/config';

import type { AmplitudeClient } from './types';

let client: typeof Library | undefined;

export const amplitudeClient: AmplitudeClient = {
  async setUp(deviceId) {
    if (!AMPLITUDE_API_KEY) return;

    const library: typeof Library = require('@amplitude/analytics-react-native');
    await library.init(AMPLITUDE_API_KEY, undefined, { serverZone: 'EU', deviceId }).promise;
    client = library;
  },
  setSessionId: (sessionId) => client?.setSessionId(sessionId),
};
