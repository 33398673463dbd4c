import { Children, cloneElement, isValidElement, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { RadioButtonProps } from './radio-button';

type Props<Value> = {
  /** Without one the group keeps the selection itself. */
  value?: Value | null;
  onSelect?: (value: Value) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function RadioButtonGroup<Value>({
  value,
  onSelect,
  accessibilityLabel,
  style,
  children,
}: Props<Value>) {
  const [ownSelection, setOwnSelection] = useState(value);
  const isControlled = value !== undefined;
  const selection = isControlled ? value : ownSelection;

  const select = (pressed: Value) => {
    if (!isControlled) setOwnSelection(pressed);
    onSelect?.(pressed);
  };

  return (
    <View role="radiogroup" aria-label={accessibilityLabel} style={style}>
      {Children.map(children, (child) =>
        isValidElement<RadioButtonProps<Value>>(child)
          ? cloneElement(child, { onSelect: select, isSelected: child.props.value === selection })
          : null,
      )}
    </View>
  );
}
