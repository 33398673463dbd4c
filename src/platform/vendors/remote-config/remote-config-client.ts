import type * as Library from '@react-native-firebase/remote-config';

import { IS_FIREBASE_CONFIGURED } from '@/platform/vendors/firebase';

import type { RemoteConfigClient } from './types';

let read = (_key: string) => '';

export const remoteConfigClient: RemoteConfigClient = {
  async fetchAndActivate(defaults, settings) {
    read = (key) => defaults[key] ?? '';
    if (!IS_FIREBASE_CONFIGURED) return;

    const library: typeof Library = require('@react-native-firebase/remote-config');
    const remoteConfig = library.getRemoteConfig();
    remoteConfig.defaultConfig = defaults;
    remoteConfig.settings = settings;
    read = (key) => library.getString(remoteConfig, key);
    await library.fetchAndActivate(remoteConfig);
  },
  getString: (key) => read(key),
};
