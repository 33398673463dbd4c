import { Animated, Easing as ToolkitEasing } from 'react-native';
import { Easing, withSequence, withTiming, type SharedValue } from 'react-native-reanimated';

import { ANIMATION_DURATION_MODIFIER } from '@/config';

const STEPS = [-2, 2, -2, 2, -2, 2, 0].map((toValue, index) => ({ toValue, duration: index % 2 ? 100 : 50 }));

export function shake(offset: Animated.Value) {
  Animated.sequence(
    STEPS.map((step) =>
      Animated.timing(offset, { ...step, easing: ToolkitEasing.linear, useNativeDriver: true }),
    ),
  ).start();
}

export function shakeSharedValue(offset: SharedValue<number>) {
  const steps = STEPS.map(({ toValue, duration }) =>
    withTiming(toValue, { duration: duration / ANIMATION_DURATION_MODIFIER, easing: Easing.linear }),
  );
  offset.set(withSequence(...steps));
}
