import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';

type Frame = {
  height: number;
  headerHeight: number;
  tabBarHeight: number;
  /** How much of the header has scrolled away: from 0 to its height. */
  fold: SharedValue<number>;
  /** Adds up the drags and wheel turns on the header. The active tab scrolls by each change. */
  pull: SharedValue<number>;
};

export const FrameContext = createContext<Frame | undefined>(undefined);

export function useFrame(): Frame {
  const frame = use(FrameContext);
  if (!frame) throw new Error('This has to be rendered inside CollapsibleTabs');
  return frame;
}
