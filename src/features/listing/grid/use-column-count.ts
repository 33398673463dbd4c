import { useWindowDimensions } from 'react-native';

import { IS_TABLET } from '@/platform/system/device';

export function useColumnCount(): number {
  const { width, height } = useWindowDimensions();
  if (!IS_TABLET) return 1;
  return width > height ? 3 : 2;
}
