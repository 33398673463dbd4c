import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { IS_ANDROID } from '@/platform/system/device';

function createPop(tell: (isPopping: boolean) => void) {
  const progress = new Animated.Value(0);
  const scale = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.3, 1] });
  let isPopping = false;
  function setIsPopping(value: boolean) {
    isPopping = value;
    tell(value);
  }

  return {
    style: { transform: [{ scale }] },
    start: () => {
      progress.setValue(0);
      setIsPopping(true);
      Animated.timing(progress, {
        toValue: 1,
        duration: 800,
        easing: Easing.elastic(4),
        useNativeDriver: IS_ANDROID,
      }).start(() => setIsPopping(false));
    },
    stop: () => {
      if (isPopping) progress.setValue(0);
    },
  };
}

/** The heart's bounce. It ends when a recycled button is given another listing. */
export function usePop(listingId: string) {
  const [isPopping, setIsPopping] = useState(false);
  const [pop] = useState(() => createPop(setIsPopping));
  useEffect(() => pop.stop, [pop, listingId]);
  return { ...pop, isPopping };
}
