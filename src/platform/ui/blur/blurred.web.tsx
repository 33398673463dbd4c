import { View } from 'react-native';

import type { BlurredProps } from './types';

const BLUR = { filter: 'blur(8px)' };

export function Blurred({ children, testID }: BlurredProps) {
  return (
    <View aria-hidden testID={testID} style={BLUR}>
      {children}
    </View>
  );
}
