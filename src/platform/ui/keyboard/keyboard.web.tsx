import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

import type { KeyboardAwareScrollViewProps } from './types';

// A browser scrolls the focused input into view by itself.

export function KeyboardProvider({ children }: PropsWithChildren) {
  return children;
}

export function KeyboardAwareScrollView({
  bottomOffset: _bottomOffset,
  ScrollViewComponent = ScrollView,
  ...props
}: KeyboardAwareScrollViewProps) {
  // A page of plain text holds nothing else from which the keyboard could scroll it.
  return <ScrollViewComponent tabIndex={0} {...props} />;
}
