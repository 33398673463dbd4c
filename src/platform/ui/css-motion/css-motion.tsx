import Animated from 'react-native-reanimated';

import type { FadingViewProps, LoopingViewProps } from './types';

export function LoopingView({ loop, style, children }: LoopingViewProps) {
  const animation = {
    animationName: loop.keyframes,
    animationDuration: loop.duration,
    animationDelay: loop.delay,
    animationTimingFunction: loop.easing,
    animationDirection: loop.direction ?? 'normal',
    animationFillMode: loop.fill ?? 'none',
    animationIterationCount: 'infinite',
  } as const;
  return <Animated.View style={[style, animation]}>{children}</Animated.View>;
}

export function FadingView({ isShown, duration, style, children }: FadingViewProps) {
  const fade = {
    opacity: isShown ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: duration,
  } as const;
  return <Animated.View style={[style, fade]}>{children}</Animated.View>;
}
