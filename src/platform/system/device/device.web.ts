import { APPLICATION_ID } from '@/config';
import { randomUUID } from '@/platform/system/crypto';
import { openStore } from '@/platform/system/key-value-store';

import type { Device } from './types';

const TABLET_MIN_SIDE = 600;
const UNIQUE_ID_KEY = 'unique-id';

const deviceStore = openStore('device');

// Expo's compiler puts app.config.ts here. If this file imported expo-constants for it, the browser's bundler would
// run each module above this one as soon as it is imported, not when it is first used.
const { version = '1.0.0' } = JSON.parse(process.env.APP_MANIFEST ?? '{}') as { version?: string };

export const device: Device = {
  appInfo: {
    model: 'Browser',
    buildNumber: '1',
    version,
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
