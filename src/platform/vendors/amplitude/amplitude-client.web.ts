import { IS_DEMO } from '@/config';
import { reportToDemo } from '@/platform/vendors/demo-services';

import type { AmplitudeClient } from './types';

let currentSessionId: number | undefined;

export const amplitudeClient: AmplitudeClient = {
  isEnabled: () => IS_DEMO,
  setUp: async (deviceId) => reportToDemo('amplitude', 'init', { deviceId }),
  setSessionId(sessionId) {
    currentSessionId = sessionId;
    reportToDemo('amplitude', 'setSessionId', { sessionId });
  },
  getSessionId: () => currentSessionId,
};
