import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { ListItemProps } from './list-item';

type Props = { variant?: 'ordered' | 'unordered'; style?: StyleProp<ViewStyle>; children: ReactNode };

export function List({ variant, style, children }: Props) {
  return (
    <View role="list" style={style}>
      {Children.map(children, (child, index) =>
        isValidElement<ListItemProps>(child)
          ? cloneElement(child, { value: variant === 'ordered' ? index + 1 : undefined })
          : null,
      )}
    </View>
  );
}
