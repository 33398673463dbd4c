import { SCREEN, useAppNavigation, type ImageViewerRouteParams } from '@/navigation';
import { unLockScreenOrientation } from '@/platform/system/orientation';
import { useSingleRun } from '@/utils/hooks';

/** Opens pictures at full size, where a phone may be turned. The viewer sets it upright again. */
export function useImageViewer() {
  const navigation = useAppNavigation();

  return useSingleRun(async (params: ImageViewerRouteParams) => {
    await unLockScreenOrientation();
    navigation.navigate(SCREEN.IMAGE_VIEWER, params);
  });
}
