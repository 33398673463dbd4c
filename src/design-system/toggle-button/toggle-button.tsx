import { Button, type ButtonProps } from '@/design-system/button';
import { useTheme } from '@/design-system/theme';

export type ToggleButtonProps<Value> = Pick<
  ButtonProps,
  | 'children'
  | 'testID'
  | 'variant'
  | 'size'
  | 'style'
  | 'loading'
  | 'accessibilityLabel'
  | 'accessibilityHint'
> & {
  value: Value;
  /** This and `onPress` come from the group. */
  isActive?: boolean;
  onPress?: (value: Value) => void;
};

export function ToggleButton<Value>({
  value,
  isActive = false,
  onPress,
  loading = false,
  size = 'small',
  testID,
  ...buttonProps
}: ToggleButtonProps<Value>) {
  const { colors } = useTheme();
  // While loading it takes a disabled button's colour: `textDisabled` cannot be read on its background.
  const inactiveColor = loading ? undefined : colors.textBody;

  return (
    <Button
      {...buttonProps}
      testID={testID && `${testID}-${isActive ? 'active' : 'inactive'}`}
      size={size}
      disabled={loading}
      fontColor={isActive ? colors.textContrast : inactiveColor}
      fontFamily={isActive ? 'bodySemiBold' : 'body'}
      accessibilityState={{ selected: isActive }}
      onPress={() => onPress?.(value)}
    />
  );
}
