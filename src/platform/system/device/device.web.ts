import Constants from 'expo-constants';

import { APPLICATION_ID } from '@/config';
import { randomUUID } from '@/platform/system/crypto';
import { openStore } from '@/platform/system/key-value-store';

import type { Device } from './types';

const TABLET_MIN_SIDE = 600;
const UNIQUE_ID_KEY = 'unique-id';

const deviceStore = openStore('device');

export const device: Device = {
  appInfo: {
    model: 'Browser',
    buildNumber: '1',
    version: Constants.expoConfig?.version ?? '1.0.0',
    bundleId: APPLICATION_ID,
    appName: 'Quarvo',
  },
  isAndroid: false,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= TABLET_MIN_SIDE,
  getUniqueId: async () => {
    const id = deviceStore.getString(UNIQUE_ID_KEY) ?? randomUUID();
    deviceStore.set(UNIQUE_ID_KEY, id);
    return id;
  },
  getSystemUserAgent: async () => navigator.userAgent,
};
