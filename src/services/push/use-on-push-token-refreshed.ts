import { useEffect } from 'react';

import { pushClient } from '@/platform/vendors/push';

import { setFCMToken } from './device-token';

/** While mounted, registers each new token that the messaging client hands out. */
export function useOnPushTokenRefreshed(): void {
  useEffect(() => pushClient.onTokenRefresh((token) => void setFCMToken(token)), []);
}
