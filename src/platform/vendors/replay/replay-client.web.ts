import { amplitudeClient } from '@/platform/vendors/amplitude';
import { onDemoDelivery } from '@/platform/vendors/demo-phone';
import { reportToDemo } from '@/platform/vendors/demo-services';
import { createListeners } from '@/utils/listeners';

import type { ReplayClient, ReplayTrigger } from './types';

const triggers = createListeners<[ReplayTrigger]>();

onDemoDelivery('replay', triggers.notify);

/** Records nothing. Its triggers come from the /demo page, which also lists what it was asked to do. */
export const replayClient: ReplayClient = {
  async addPlugin(config) {
    const properties = { '[Amplitude] Session Replay ID': `demo/${amplitudeClient.getSessionId()}` };
    reportToDemo('replay', 'Recording started', { ...config, ...properties });
    return {
      getSessionReplayProperties: async () => properties,
      stop: async () => reportToDemo('replay', 'Recording stopped', properties),
    };
  },
  onTrigger: triggers.subscribe,
};
