import { useIsFocused } from '@react-navigation/native';
import { createContext, use, useEffect, type RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { useNoteMove } from '@/design-system/pressable';

type Frame = {
  height: number;
  headerHeight: number;
  tabBarHeight: number;
  /** How much of the header has scrolled away: from 0 to its height. */
  fold: SharedValue<number>;
  /** Adds up the drags and wheel turns on the header. The active tab scrolls by each change. */
  pull: SharedValue<number>;
  /** Whether the user has pressed or scrolled something since their return to the screen. */
  isTouched: RefObject<boolean>;
};

export const FrameContext = createContext<Frame | undefined>(undefined);

export function useFrame(): Frame {
  const frame = use(FrameContext);
  if (!frame) throw new Error('This has to be rendered inside CollapsibleTabs');
  return frame;
}

/** Further than any tab is long. */
const TO_THE_TOP = 1_000_000;

/** Brings the active tab, and the header with it, back to the top, unless the user has gone on with something here. */
export function useScrollToTop() {
  const { fold, pull, isTouched } = useFrame();
  const isFocused = useIsFocused();
  const noteMove = useNoteMove();

  useEffect(() => {
    if (isFocused) isTouched.current = false;
  }, [isFocused, isTouched]);

  return () => {
    if (isTouched.current || fold.get() === 0) return;
    noteMove();
    pull.set(pull.get() - TO_THE_TOP);
  };
}
