import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { useAppNavigation, type ImageViewerRouteParams } from '@/navigation';
import { useBack } from '@/platform/system/back-button';
import { useIsTablet } from '@/platform/system/device';
import { canTurn, setupScreenOrientation } from '@/platform/system/orientation';
import { useLatest, useSingleRun } from '@/utils/hooks';

/**
 * While the viewer is open the phone may turn, and the rest of the app is upright only. So every way out of the viewer
 * has to turn it back. Returns the close button's action.
 */
export function useViewerExit(page: number, onClose: ImageViewerRouteParams['onClose']) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { width, height } = useWindowDimensions();
  const isTablet = useIsTablet();
  const isClosing = useRef(false);

  const close = useSingleRun(async () => {
    if (isClosing.current) return;
    isClosing.current = true;
    // Upright first, so that the opener is never seen sideways.
    await setupScreenOrientation();
    if (navigation.isFocused()) navigation.goBack();
    else isClosing.current = false;
  });
  useBack(isFocused, close);

  // The browser's back button, a reset of the stack and a screen opened on top do not ask first.
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      if (!isClosing.current) void setupScreenOrientation();
    };
  }, [isFocused]);

  const openerWidth = isTablet || canTurn() ? width : Math.min(width, height);
  const tellOpener = useLatest(() => onClose?.(page, page * openerWidth));
  useEffect(() => () => tellOpener.current(), [tellOpener]);

  return close;
}
