import { View } from 'react-native';

import type { MaskedViewProps } from './types';

/** Nothing is recorded in the browser. */
export function MaskedView(props: MaskedViewProps) {
  return <View {...props} />;
}
