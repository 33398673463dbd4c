import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { deviceType, DeviceType, modelName } from 'expo-device';

import { APPLICATION_ID } from '@/config';

import type { Device } from './types';

export const device: Device = {
  appInfo: {
    model: modelName ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    version: Application.nativeApplicationVersion ?? '',
    bundleId: Application.applicationId ?? APPLICATION_ID,
    appName: Application.applicationName ?? '',
  },
  isAndroid: true,
  isTablet: deviceType === DeviceType.TABLET,
  getUniqueId: async () => Application.getAndroidId(),
  // It names the phone's model, and Android refuses every request with a header that is not ASCII.
  getSystemUserAgent: async () => ((await Constants.getWebViewUserAgentAsync()) ?? '').replace(/[^ -~]/g, ''),
};
