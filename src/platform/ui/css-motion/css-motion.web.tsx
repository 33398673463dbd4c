// The browser animates by itself, which spares loading screens the 200 KB of the animation library.
import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { FadingViewProps, Loop, LoopingViewProps } from './types';

function toKeyframes({ keyframes, easing }: Loop): Keyframe[] {
  return Object.entries(keyframes).map(([percent, { transform, ...frame }]) => {
    const steps = transform?.flatMap(Object.entries).map(([name, value]) => `${name}(${value})`);
    return {
      ...frame,
      ...(steps && { transform: steps.join(' ') }),
      offset: parseFloat(percent) / 100,
      easing,
    };
  });
}

export function LoopingView({ loop, style, children }: LoopingViewProps) {
  const view = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    const { duration, delay, direction, fill } = loop;
    const timing = { duration, delay, direction, fill, iterations: Infinity };
    const animation = view.current?.animate(toKeyframes(loop), timing);
    return () => animation?.cancel();
  }, [loop]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}

export function FadingView({ isShown, duration, style, children }: FadingViewProps) {
  const fade = { opacity: isShown ? 1 : 0, transition: `opacity ${duration}ms` };
  return <View style={[style, fade]}>{children}</View>;
}
