import { amplitudeClient } from '@/platform/vendors/amplitude';
import { onDemoDelivery, reportToDemo } from '@/platform/vendors/demo-services';

import type { ReplayClient, ReplayTrigger } from './types';

const listeners = new Set<(trigger: ReplayTrigger) => void>();
const emit = (trigger: ReplayTrigger) => listeners.forEach((listener) => listener(trigger));

onDemoDelivery('replay', emit);

/** Records nothing. Its triggers come from the /demo page, which also lists what it was asked to do. */
export const replayClient: ReplayClient = {
  async addPlugin(config) {
    const properties = { '[Amplitude] Session Replay ID': `demo/${amplitudeClient.getSessionId()}` };
    reportToDemo('replay', 'Recording started', { ...config, ...properties });
    return { getSessionReplayProperties: async () => properties };
  },
  onTrigger(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  simulateTrigger: emit,
};
