import { Animated, Easing } from 'react-native';

import { IS_ANDROID } from '@/platform/system/device';

const STEPS = [-2, 2, -2, 2, -2, 2, 0].map((toValue, index) => ({ toValue, duration: index % 2 ? 100 : 50 }));

/** On the toolkit's own animations: the first screen has a text input, and must not wait for the large kit. */
export function shake(offset: Animated.Value, speed = 1) {
  Animated.sequence(
    STEPS.map(({ toValue, duration }) =>
      Animated.timing(offset, {
        toValue,
        duration: duration / speed,
        easing: Easing.linear,
        useNativeDriver: IS_ANDROID,
      }),
    ),
  ).start();
}
