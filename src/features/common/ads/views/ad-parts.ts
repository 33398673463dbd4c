import type { PressableProps } from '@/design-system/pressable';

import type { NativeAdContent } from './templates';

export type AdLayoutProps = {
  ad: NativeAdContent;
  /** The handlers of the part that shows an asset. */
  tap: (assetKey: string) => PressableProps;
};

/** Every part takes a tap, but keyboard and screen reader meet one link: the call to action. */
export const SIDE_PART: PressableProps = { accessible: false, tabIndex: -1, feedback: 'none' };
