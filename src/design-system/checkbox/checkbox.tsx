import { memo, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Pressable, type PressableProps } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import type { FontGroup } from '@/design-system/tokens';

const CHECKBOX_TESTID = {
  nativeCheckbox: 'native-checkbox',
  wrapper: 'checkbox-wrapper',
  label: 'checkbox-label',
} as const;

export type CheckboxProps = Pick<PressableProps, 'isNeverLocked'> & {
  value?: boolean;
  onValueChange?: (value: boolean) => unknown;
  /** One that is more than plain text needs an `accessibilityLabel`. */
  label?: ReactNode;
  labelPosition?: 'left' | 'right';
  labelFontGroup?: FontGroup;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the box itself. */
  testID?: string;
};

export const Checkbox = memo(function Checkbox({
  value = false,
  onValueChange,
  label,
  labelPosition = 'right',
  labelFontGroup,
  disabled = false,
  isNeverLocked,
  accessibilityLabel = typeof label === 'string' ? label : undefined,
  accessibilityHint,
  style,
  testID = CHECKBOX_TESTID.nativeCheckbox,
}: CheckboxProps) {
  const theme = useTheme();

  const labelText = label ? (
    <Text testID={CHECKBOX_TESTID.label} fontGroup={labelFontGroup} style={styles.label}>
      {label}
    </Text>
  ) : null;
  const tickColor = disabled ? theme.colors.textBody2 : theme.colors.checkboxCheckedTickDefault;

  return (
    <Pressable
      testID={CHECKBOX_TESTID.wrapper}
      role="checkbox"
      aria-label={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      aria-checked={value}
      disabled={disabled}
      isNeverLocked={isNeverLocked}
      hitSlop={theme.space.S200}
      onPress={() => onValueChange?.(!value)}
      style={style}
    >
      <Row align="center" justify={labelPosition === 'left' ? 'space-between' : undefined} gap="S200">
        {labelPosition === 'left' && labelText}
        <View
          testID={testID}
          style={[styles.box, value ? styles.checked(disabled) : styles.unchecked(disabled)]}
        >
          {value && <Icon name="tick" size={18} color={tickColor} />}
        </View>
        {labelPosition === 'right' && labelText}
      </Row>
    </Pressable>
  );
});

const styles = StyleSheet.create((theme) => ({
  box: {
    width: theme.sizes.M200,
    height: theme.sizes.M200,
    marginVertical: theme.space.S100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radii[300],
  },
  checked: (disabled: boolean) => ({
    backgroundColor: disabled
      ? theme.colors.checkboxBorderDisabled
      : theme.colors.checkboxCheckedBackgroundDefault,
  }),
  unchecked: (disabled: boolean) => ({
    borderWidth: theme.borderWidths[100],
    borderColor: disabled ? theme.colors.checkboxBorderDisabled : theme.colors.checkboxBorderDefault,
    backgroundColor: theme.colors.checkboxBackgroundDefault,
  }),
  label: { flexShrink: 1 },
}));
