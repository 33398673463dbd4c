import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedReaction, useDerivedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Within this share of the screen from its top, the sheet looks like a screen of its own. */
const DRAWER_BLEND_THRESHOLD_RATIO = 0.15;

export function useBlendLine() {
  return useWindowDimensions().height * DRAWER_BLEND_THRESHOLD_RATIO;
}

/** Changes only when the line is crossed, so that a transition is not restarted by every frame of a drag. */
export function useIsAbove(position: SharedValue<number>, line: number) {
  return useDerivedValue(() => position.get() <= line);
}

/** Follows the position itself: the kit reports no change when a drag ends right on a snap point. */
export function useIsBlended(position: SharedValue<number>) {
  const line = useBlendLine();
  const [isBlended, setIsBlended] = useState(false);

  useAnimatedReaction(
    () => position.get() <= line,
    (isAbove, wasAbove) => {
      if (isAbove !== wasAbove) scheduleOnRN(setIsBlended, isAbove);
    },
  );

  return isBlended;
}
