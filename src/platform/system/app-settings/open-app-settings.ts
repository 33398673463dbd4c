import { Linking } from 'react-native';

import { leaveApp } from '@/platform/system/leave-app';

/** Opens the app's page in the system settings. */
export function openAppSettings(): Promise<void> {
  return leaveApp(() => Linking.openSettings());
}
