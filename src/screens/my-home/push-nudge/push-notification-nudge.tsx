import { useRef } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { notify } from '@/design-system/toast';
import { useWhereabouts } from '@/features/common/whereabouts';
import { tellFailure, useSave } from '@/features/common/saving';
import { PropertyConsentType, updatePermissions } from '@/features/property/tracking';
import { openAppSettings } from '@/platform/system/app-settings';
import { useAccessibility } from '@/platform/ui/screen-reader';
import { useShownEvent } from '@/services/analytics';
import { SessionOverError } from '@/services/network';
import {
  AuthorizationStatus,
  getPushNotificationsPermissionsStatus,
  useAuthorizationStatus,
} from '@/services/push';
import { useOnForeground } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { PushNotificationNudgeSheet } from './push-notification-nudge-sheet';
import { toNudgeEvent, trackNudge } from './track-nudge';

export const PUSH_NOTIFICATION_NUDGE_ID = 'push-notification-nudge';

export type NudgeProps = {
  uprn: string;
  outcode: string;
  currentPropertyPermissionIds: string[];
  /** As it was when the sheet opened. */
  authorizationStatus: AuthorizationStatus;
};

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [PUSH_NOTIFICATION_NUDGE_ID]: NudgeProps;
  }
}

/** Turns the home's push alert on, and then sees to it that the phone lets notifications through. */
export function PushNotificationNudge(props: NudgeProps) {
  const { uprn, outcode, authorizationStatus } = props;
  const { hideSheet } = useSheetManager();
  const { isHere } = useWhereabouts();
  const { isScreenReaderEnabled } = useAccessibility();
  const { refetchAuthorizationStatus } = useAuthorizationStatus();
  const settingsVisit = useRef<{ isAlertSaved: boolean }>(undefined);

  const isAuthorized = authorizationStatus === AuthorizationStatus.AUTHORIZED;
  useShownEvent(toNudgeEvent('my_home_push_prompt'));
  useShownEvent(isAuthorized ? undefined : toNudgeEvent('device_level_push_settings_disabled'));

  /** A failed save has raised its own toast, and gets no praise after it. */
  function finish(outcome: AuthorizationStatus, isAlertSaved: boolean) {
    hideSheet();
    if (outcome !== AuthorizationStatus.AUTHORIZED) {
      // Somebody with a screen reader needs longer than a toast lasts to reach its link.
      notify({ type: 'warnNotificationDisabled', heading: '', autoHide: !isScreenReaderEnabled });
    } else if (isAlertSaved) {
      notify({ type: 'success', heading: 'App notifications are turned on' });
      trackNudge('notifications_enabled');
    }
  }

  const { save: handleEnableNotifications, isSaving } = useSave(async () => {
    const isAlertSaved = await updatePermissions({
      type: PropertyConsentType.PERMISSIONS,
      uprn,
      alerts: { push: true },
      analytics: { screen: 'myHomeLanding', section: 'my_home', activity: 'my_home_hub' },
      suppressNotification: true,
    }).then(
      (outcome) => outcome === 'stored',
      (error) => {
        if (error instanceof SessionOverError) throw error;
        // The phone is asked all the same.
        tellFailure(error);
        return false;
      },
    );
    trackNudge('request_push_enabled');

    // If the user has closed the sheet, no question and no settings open. A toast offers the way there.
    if (!isHere()) return finish(await refetchAuthorizationStatus(), isAlertSaved);
    switch (authorizationStatus) {
      case AuthorizationStatus.NOT_DETERMINED:
        return finish(await getPushNotificationsPermissionsStatus(), isAlertSaved);
      case AuthorizationStatus.DENIED:
        settingsVisit.current = { isAlertSaved };
        return openAppSettings();
      default:
        return finish(authorizationStatus, isAlertSaved);
    }
  });

  useOnForeground(() => {
    const visit = settingsVisit.current;
    if (!visit) return;
    settingsVisit.current = undefined;
    refetchAuthorizationStatus().then(
      (outcome) => finish(outcome, visit.isAlertSaved),
      logger.captureException,
    );
  });

  return (
    <PushNotificationNudgeSheet
      isSaving={isSaving}
      outcode={outcode}
      copy={
        authorizationStatus === AuthorizationStatus.DENIED
          ? 'Turn on Quarvo app notifications in your phone settings to:'
          : 'Turn on Quarvo app notifications to:'
      }
      handleEnableNotifications={handleEnableNotifications}
    />
  );
}
