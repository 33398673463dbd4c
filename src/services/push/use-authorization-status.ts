import { useCallback, useEffect, useState } from 'react';

import { pushClient, type AuthorizationStatus } from '@/platform/vendors/push';
import { logger } from '@/utils/logger';

import { isWithheld } from './permission';

/**
 * The status is missing until it has been read, and `fallback` if it cannot be. The system announces no
 * change: owners read it again.
 */
export function useAuthorizationStatus(fallback?: AuthorizationStatus) {
  const [authorizationStatus, setAuthorizationStatus] = useState<AuthorizationStatus>();

  useEffect(() => {
    pushClient.getStatus().then(setAuthorizationStatus, (error: unknown) => {
      logger.captureException(error);
      setAuthorizationStatus(fallback);
    });
  }, [fallback]);

  const refetchAuthorizationStatus = useCallback(async () => {
    const status = await pushClient.getStatus();
    setAuthorizationStatus(status);
    return status;
  }, []);

  return { authorizationStatus, refetchAuthorizationStatus };
}

export function useAreNotificationsDisabled() {
  const { authorizationStatus, refetchAuthorizationStatus } = useAuthorizationStatus();
  return { areNotificationsDisabled: isWithheld(authorizationStatus), refetchAuthorizationStatus };
}
