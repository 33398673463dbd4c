import { reportToDemo } from '@/platform/vendors/demo-services';

import type { AmplitudeClient } from './types';

export const amplitudeClient: AmplitudeClient = {
  setUp: async (deviceId) => reportToDemo('amplitude', 'init', { deviceId }),
  setSessionId: (sessionId) => reportToDemo('amplitude', 'setSessionId', { sessionId }),
};
