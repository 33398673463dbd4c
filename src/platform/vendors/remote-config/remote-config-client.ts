/*
 * Loads remote settings from the demo server or from Firebase and answers lookups through the
 * replaceable function `read`. A fetch points `read` at the defaults first and then at the source
 * in use; with neither source, the defaults stay.
 */
import type * as Library from '@react-native-firebase/remote-config';

import { USES_DEMO_SERVER } from '@/config';
import { IS_FIREBASE_CONFIGURED } from '@/platform/vendors/firebase';

import type { RemoteConfigClient } from './types';

let read = (_key: string) => '';

export const remoteConfigClient: RemoteConfigClient = {
  async fetchAndActivate(defaults, settings) {
    read = (key) => defaults[key] ?? '';
    // Read in place, so that the bundler drops the demo's client from release builds.
    if ((__DEV__ || process.env.EXPO_PUBLIC_DEMO === '1') && USES_DEMO_SERVER) {
      const { demoClient } = require('./demo-client') as typeof import('./demo-client');
      read = demoClient.getString;
      return demoClient.fetchAndActivate(defaults, settings);
    }
    if (!IS_FIREBASE_CONFIGURED) return;

    const library: typeof Library = require('@react-native-firebase/remote-config');
    const remoteConfig = library.getRemoteConfig();
    remoteConfig.defaultConfig = defaults;
    remoteConfig.settings = settings;
    // Has to come before the awaited fetch: when that rejects, lookups must already go to the
    // library, which still has earlier activated values.
    read = (key) => library.getString(remoteConfig, key);
    await library.fetchAndActivate(remoteConfig);
  },
  getString: (key) => read(key),
};
