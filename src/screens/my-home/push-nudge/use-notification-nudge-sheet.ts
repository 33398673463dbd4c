import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { IS_DEV } from '@/config';
import { openSheet, useSheetManager, type SheetManager } from '@/design-system/sheet';
import { holdBackPushNudge } from '@/features/property/tracking';
import { mapPermissionsToConsent } from '@/services/current-user';
import { AuthorizationStatus, useAuthorizationStatus } from '@/services/push';
import { StorageKeys, useStoredString } from '@/storage';
import { useLatest } from '@/utils/hooks';
import { logger } from '@/utils/logger';
import { forgetPress } from '@/utils/second-tap';

import { PUSH_NOTIFICATION_NUDGE_ID, type NudgeProps } from './push-notification-nudge';
import { trackNudge } from './track-nudge';

const OPENING_DELAY_MS = 1500;
const QUIET_MONTHS = 6;

/** A day that the sixth month lacks rolls over into the next. An unreadable date holds nothing back. */
function isHeldBack(dismissedAt: string | undefined): boolean {
  if (!dismissedAt) return false;
  const end = new Date(dismissedAt);
  end.setMonth(end.getMonth() + QUIET_MONTHS);
  return end.getTime() > Date.now();
}

/** Any close counts, also the one after notifications were turned on. */
function recordDismissal(): void {
  holdBackPushNudge();
  trackNudge('my_home_dismiss_push_prompt');
}

export function showNotificationNudge({ showSheet }: SheetManager, payload: NudgeProps): void {
  showSheet(PUSH_NOTIFICATION_NUDGE_ID, { title: '', payload }, recordDismissal);
}

/** Opens the nudge a moment after its screen came into focus, for an owner who gets no pushes about the home. */
export function useNotificationNudgeSheet(home: Omit<NudgeProps, 'authorizationStatus'>): void {
  const sheets = useSheetManager();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { authorizationStatus, refetchAuthorizationStatus } = useAuthorizationStatus();
  const [dismissedAt] = useStoredString(StorageKeys.PUSH_NOTIFICATION_NUDGE_DISMISSED_AT);
  const latestHome = useLatest(home);
  const hasOpened = useRef(false);

  const getsPushes =
    authorizationStatus === AuthorizationStatus.AUTHORIZED &&
    mapPermissionsToConsent(home.currentPropertyPermissionIds).pushNotification;
  const isDue = !IS_DEV && isFocused && home.uprn !== '' && !getsPushes && !isHeldBack(dismissedAt);

  useEffect(() => {
    if (!isDue || !authorizationStatus || hasOpened.current) return;
    let isOver = false;

    async function openUnlessAnswered(): Promise<void> {
      // The user may have answered the phone's own question since. A new status runs this effect again.
      const statusNow = await refetchAuthorizationStatus();
      if (isOver || statusNow !== authorizationStatus) return;
      // On a slow phone the next screen is on its way well before this effect is cleaned up.
      if (!navigation.isFocused() || openSheet.current) return;
      clearInterval(timer);
      hasOpened.current = true;
      // No press has opened the sheet, so it ignores taps for longer: they were meant for what lies below.
      forgetPress();
      showNotificationNudge(sheets, { ...latestHome.current, authorizationStatus });
    }

    // If another sheet is open by then, this one waits until it has closed.
    const timer = setInterval(() => {
      openUnlessAnswered().catch(logger.captureException);
    }, OPENING_DELAY_MS);

    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, [authorizationStatus, home.uprn, isDue, latestHome, navigation, refetchAuthorizationStatus, sheets]);
}
