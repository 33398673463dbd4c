import type { ComponentType, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  /** The distance kept between the focused input and the keyboard. */
  bottomOffset?: number;
  ScrollViewComponent?: ComponentType<ScrollViewProps>;
  ref?: Ref<ScrollView>;
};
