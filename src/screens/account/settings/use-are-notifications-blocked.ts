import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useAreNotificationsDisabled } from '@/services/push';
import { useOnForeground } from '@/utils/hooks';
import { logger } from '@/utils/logger';

/** For a warning that goes once the user has allowed notifications, in the phone's settings or in its dialog. */
export function useAreNotificationsBlocked(): boolean {
  const { areNotificationsDisabled, refetchAuthorizationStatus } = useAreNotificationsDisabled();
  const reload = useCallback(
    () => void refetchAuthorizationStatus().catch(logger.captureException),
    [refetchAuthorizationStatus],
  );
  useFocusEffect(reload);
  useOnForeground(() => {
    if (areNotificationsDisabled) reload();
  });
  return areNotificationsDisabled;
}
