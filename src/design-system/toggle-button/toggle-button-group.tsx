import { Children, cloneElement, isValidElement, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { IS_DEV } from '@/config';
import { Row } from '@/design-system/layout';

import type { ToggleButtonProps } from './toggle-button';

type Props<Value> = {
  /**
   * The first selection. Later, null, undefined, false or 0 clears the selection, and any other value is ignored. To
   * set another one, remount the group.
   */
  value?: Value | null;
  /** Gets the pressed button's value, also when the press deselects it. */
  onPress?: (value: Value) => void;
  preventDeselection?: boolean;
  activeColor?: string;
  inActiveColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
};

export function ToggleButtonGroup<Value>({
  value,
  onPress,
  preventDeselection = false,
  activeColor,
  inActiveColor,
  style,
  testID,
  children,
}: Props<Value>) {
  const [selection, setSelection] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(value);
    const isEmpty = !value && value !== '';
    if (isEmpty) setSelection(undefined);
  }

  const press = (pressed: Value) => {
    const wasSelected = pressed === selection;
    if (wasSelected && preventDeselection) return;
    setSelection(wasSelected ? undefined : pressed);
    onPress?.(pressed);
  };

  return (
    <Row testID={testID} style={style}>
      {Children.toArray(children).map((child) => {
        if (!isValidElement<ToggleButtonProps<Value>>(child)) {
          if (IS_DEV)
            throw new Error('You must use only the ToggleButton component as children of ToggleButtonGroup');
          return null;
        }
        const isActive = child.props.value === selection;
        const backgroundColor = isActive ? activeColor : inActiveColor;
        return cloneElement(child, {
          isActive,
          onPress: press,
          style: [backgroundColor ? { backgroundColor } : null, child.props.style],
        });
      })}
    </Row>
  );
}
