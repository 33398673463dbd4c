import type * as Analytics from '@amplitude/analytics-react-native';
import type * as Library from '@amplitude/plugin-session-replay-react-native';
import { NativeEventEmitter, NativeModules, type NativeModule } from 'react-native';

import type { ReplayClient } from './types';

/** Optional: in a build without it no trigger ever arrives. */
const tagManager: NativeModule | undefined = NativeModules.AmplitudeSessionReplayGtm ?? undefined;

export const replayClient: ReplayClient = {
  async addPlugin(config) {
    const amplitude: typeof Analytics = require('@amplitude/analytics-react-native');
    const { SessionReplayPlugin }: typeof Library = require('@amplitude/plugin-session-replay-react-native');

    const plugin = new SessionReplayPlugin(config);
    // Amplitude silently skips a plug-in whose name it knows, from an earlier session or a failed attempt.
    await amplitude.remove(plugin.name).promise;
    await amplitude.add(plugin).promise;
    return {
      getSessionReplayProperties: () => plugin.getSessionReplayProperties(),
      async stop() {
        await plugin.stop();
        await amplitude.remove(plugin.name).promise;
      },
    };
  },
  onTrigger(listener) {
    if (!tagManager) return () => {};
    const events = new NativeEventEmitter(tagManager);
    const subscription = events.addListener('onGtmSessionReplayTrigger', listener);
    return () => subscription.remove();
  },
};
