import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedReaction, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Within this share of the screen from its top, a drawer looks like a screen of its own. */
const DRAWER_BLEND_THRESHOLD_RATIO = 0.15;

export function useBlendLine() {
  return useWindowDimensions().height * DRAWER_BLEND_THRESHOLD_RATIO;
}

/** The value for a drawer's `position`. Until the drawer has been laid out, it lies below the screen. */
export function useDrawerPosition() {
  return useSharedValue(useWindowDimensions().height);
}

/** Redraws its caller only when the drawer's top edge crosses the line. */
export function useIsDrawerAbove(position: SharedValue<number>, line: number) {
  const [isAbove, setIsAbove] = useState(false);

  useAnimatedReaction(
    () => position.get() <= line,
    (is, was) => {
      if (is !== was) scheduleOnRN(setIsAbove, is);
    },
  );

  return isAbove;
}
