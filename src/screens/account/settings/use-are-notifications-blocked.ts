import { useAreNotificationsDisabled } from '@/services/push';
import { useOnForeground } from '@/utils/hooks';

import { useRefetchOnFocus } from './use-refetch-on-focus';

/** For a warning that goes once the phone's settings, or its own question, have unblocked them. */
export function useAreNotificationsBlocked(): boolean {
  const { areNotificationsDisabled, refetchAuthorizationStatus } = useAreNotificationsDisabled();
  const { reload } = useRefetchOnFocus(refetchAuthorizationStatus);
  useOnForeground(() => areNotificationsDisabled && reload());
  return areNotificationsDisabled;
}
