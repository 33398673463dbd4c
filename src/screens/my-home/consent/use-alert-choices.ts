import { useEffect, useRef, useState } from 'react';

import type { PropertyConsent } from '@/features/property/tracking';
import { openAppSettings } from '@/platform/system/app-settings';
import { ANALYTICS_EVENT, trackEvent } from '@/services/analytics';
import { mapPermissionsToConsent } from '@/services/current-user';
import {
  AuthorizationStatus,
  getPushNotificationsPermissionsStatus,
  useAuthorizationStatus,
} from '@/services/push';
import { useOnForeground, useSingleRun } from '@/utils/hooks';
import { logger } from '@/utils/logger';

const eventCategory = 'push_notification_permission';

export type AlertChoices = ReturnType<typeof useAlertChoices>;

/** A new tracking starts with its alerts on, a known one as it is stored. Push also needs the phone's leave. */
export function useAlertChoices(isNewTracking: boolean, permissionIds: readonly string[] = []) {
  const { authorizationStatus, refetchAuthorizationStatus } = useAuthorizationStatus(
    AuthorizationStatus.DENIED,
  );
  const [changes, setChanges] = useState<Partial<PropertyConsent>>({});
  const [wasDirectedToSettings, setWasDirectedToSettings] = useState(false);

  const isKnown = authorizationStatus !== undefined;
  const isAuthorized = authorizationStatus === AuthorizationStatus.AUTHORIZED;
  const hasStoredAlerts = permissionIds.length > 0;
  const start = hasStoredAlerts
    ? mapPermissionsToConsent(permissionIds)
    : { emailNotification: isNewTracking, pushNotification: isNewTracking };
  const emailNotification = changes.emailNotification ?? start.emailNotification;
  const pushNotification = isAuthorized && (changes.pushNotification ?? start.pushNotification);
  const consent = { emailNotification, pushNotification };

  useEffect(() => {
    if (!authorizationStatus || authorizationStatus === AuthorizationStatus.AUTHORIZED) return;
    trackEvent({
      eventName: ANALYTICS_EVENT.moduleShown,
      eventCategory,
      eventLabel: 'device_level_push_settings_disabled',
      eventAction: 'module_shown',
    });
  }, [authorizationStatus]);

  // The defaults are not reported as a choice; stored alerts and every later change are.
  const isChoice = useRef(hasStoredAlerts);
  useEffect(() => {
    if (!isKnown) return;
    if (isChoice.current) {
      const eventLabel = pushNotification ? 'request_push_enabled' : 'toggle_disabled';
      trackEvent({ eventName: 'Module Interaction', eventCategory, eventLabel, eventAction: 'click' });
    }
    isChoice.current = true;
  }, [isKnown, emailNotification, pushNotification]);

  useOnForeground(() => {
    if (!wasDirectedToSettings) return;
    logger.info('User returned to app from settings, refetching push notification permissions');
    refetchAuthorizationStatus().catch(logger.captureException);
  });

  const askForPermission = useSingleRun(async () => {
    if ((await getPushNotificationsPermissionsStatus()) !== AuthorizationStatus.AUTHORIZED) return;
    await refetchAuthorizationStatus();
    setWasDirectedToSettings(true);
    setChanges((earlier) => ({ ...earlier, pushNotification: true }));
  });

  const openSettings = useSingleRun(() => {
    setWasDirectedToSettings(true);
    return openAppSettings();
  });

  function toggle(channel: keyof PropertyConsent) {
    setChanges({ ...changes, [channel]: !consent[channel] });
  }

  return { consent, authorizationStatus, wasDirectedToSettings, toggle, askForPermission, openSettings };
}
