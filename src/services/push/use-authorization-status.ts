import { useCallback, useEffect, useState } from 'react';

import { logger } from '@/utils/logger';

import { getAuthorizationStatus, type AuthorizationStatus } from './authorization-status';

export function useAuthorizationStatus() {
  const [authorizationStatus, setAuthorizationStatus] = useState<AuthorizationStatus>();

  useEffect(() => {
    getAuthorizationStatus().then(setAuthorizationStatus, logger.captureException);
  }, []);

  const refetchAuthorizationStatus = useCallback(async () => {
    const status = await getAuthorizationStatus();
    setAuthorizationStatus(status);
    return status;
  }, []);

  return { authorizationStatus, refetchAuthorizationStatus };
}
