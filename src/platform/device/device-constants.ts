import { device } from './device';

// Read once at the start: a rotation or a resized window does not turn a phone into a tablet.
export const {
  appInfo: APP_INFO,
  isAndroid: IS_ANDROID,
  isTablet: IS_TABLET,
  getUniqueId,
  getSystemUserAgent,
} = device;
export const { version: APP_VERSION, bundleId: APP_BUNDLE_ID } = APP_INFO;
