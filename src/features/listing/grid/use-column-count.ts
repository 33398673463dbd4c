import { useWindowDimensions } from 'react-native';

import { useIsTablet } from '@/platform/system/device';

export function useColumnCount(): number {
  const { width, height } = useWindowDimensions();
  const isTablet = useIsTablet();
  if (!isTablet) return 1;
  return width > height ? 3 : 2;
}
