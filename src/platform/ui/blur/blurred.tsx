import type * as Library from 'expo-blur';
import { useRef } from 'react';
import { View } from 'react-native';

import type { BlurredProps } from './types';

const FILL = { position: 'absolute', inset: 0 } as const;

/** Shows that something is there without letting it be read, by eye or by screen reader. */
export function Blurred({ children, isDark, testID }: BlurredProps) {
  const { BlurTargetView, BlurView }: typeof Library = require('expo-blur');
  const target = useRef<View>(null);

  return (
    <View aria-hidden testID={testID}>
      <BlurTargetView ref={target}>{children}</BlurTargetView>
      {/* Without a method and a target, Android only tints. */}
      <BlurView
        blurMethod="dimezisBlurView"
        blurTarget={target}
        intensity={30}
        tint={isDark ? 'dark' : 'light'}
        style={FILL}
      />
    </View>
  );
}
