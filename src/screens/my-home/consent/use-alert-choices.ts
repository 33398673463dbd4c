import { useState } from 'react';

import type { AlertChanges } from '@/features/property/tracking';
import { openAppSettings } from '@/platform/system/app-settings';
import { trackEvent, useShownEvent } from '@/services/analytics';
import { mapPermissionsToConsent } from '@/services/current-user';
import {
  AuthorizationStatus,
  getPushNotificationsPermissionsStatus,
  useAuthorizationStatus,
} from '@/services/push';
import { useOnForeground } from '@/utils/hooks';
import { logger } from '@/utils/logger';

const eventCategory = 'push_notification_permission';

const REFUSAL_SHOWN = {
  eventName: 'Module Shown' as const,
  eventCategory,
  eventLabel: 'device_level_push_settings_disabled',
  eventAction: 'module_shown',
};

/** The event tells whether push is on after the press, whichever switch was pressed. */
function trackPress(isPushOn: boolean): void {
  const eventLabel = isPushOn ? 'request_push_enabled' : 'toggle_disabled';
  trackEvent({ eventName: 'Module Interaction', eventCategory, eventLabel, eventAction: 'click' });
}

export type AlertChoices = ReturnType<typeof useAlertChoices>;

/** A new tracking starts with its alerts on, a known one as it is stored. Push also needs the phone's leave. */
export function useAlertChoices(isNewTracking: boolean, permissionIds: readonly string[] | undefined) {
  const { authorizationStatus, refetchAuthorizationStatus } = useAuthorizationStatus(
    AuthorizationStatus.DENIED,
  );
  const [changes, setChanges] = useState<AlertChanges>({});
  const [wasDirectedToSettings, setWasDirectedToSettings] = useState(false);

  const isAuthorized = authorizationStatus === AuthorizationStatus.AUTHORIZED;
  const stored = mapPermissionsToConsent(permissionIds);
  const shown = {
    emailNotification: changes.email ?? (isNewTracking || stored.emailNotification),
    // The switch also stands off because this phone allows no notifications, which withdraws nothing: other
    // phones of the account may get them.
    pushNotification: isAuthorized && (changes.push ?? (isNewTracking || stored.pushNotification)),
  };

  useShownEvent(authorizationStatus && !isAuthorized ? REFUSAL_SHOWN : undefined, authorizationStatus);

  useOnForeground(() => {
    if (!wasDirectedToSettings) return;
    logger.info('User returned to app from settings, refetching push notification permissions');
    refetchAuthorizationStatus().catch(logger.captureException);
  });

  async function askForPermission() {
    if ((await getPushNotificationsPermissionsStatus()) !== AuthorizationStatus.AUTHORIZED) return;
    await refetchAuthorizationStatus();
    setWasDirectedToSettings(true);
    setChanges((earlier) => ({ ...earlier, push: true }));
    trackPress(true);
  }

  function openSettings() {
    setWasDirectedToSettings(true);
    return openAppSettings();
  }

  function toggleEmail() {
    setChanges({ ...changes, email: !shown.emailNotification });
    trackPress(shown.pushNotification);
  }

  function togglePush() {
    setChanges({ ...changes, push: !shown.pushNotification });
    trackPress(!shown.pushNotification);
  }

  return {
    shown,
    changes,
    authorizationStatus,
    wasDirectedToSettings,
    toggleEmail,
    togglePush,
    askForPermission,
    openSettings,
  };
}
