import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text, type TextProps } from '@/design-system/text';

import { ToggleMark } from './toggle-mark';

const testIds = { nativeToggle: 'native-toggle' } as const;

export type ToggleProps = {
  label: string;
  labelFontFamily?: TextProps['fontFamily'];
  value: boolean;
  onValueChange: (isOn: boolean) => unknown;
  disabled?: boolean;
  accessibilityHint?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A whole row that switches something on and off. The switch at its end is a picture, and takes no press itself. */
export function Toggle({
  label,
  labelFontFamily,
  value,
  onValueChange,
  testID = testIds.nativeToggle,
  style,
  ...pressable
}: ToggleProps) {
  return (
    <Pressable
      {...pressable}
      testID={testID}
      role="switch"
      aria-label={label}
      aria-checked={value}
      onPress={() => onValueChange(!value)}
      style={[styles.row, style]}
    >
      <Text fontFamily={labelFontFamily} style={styles.label}>
        {label}
      </Text>
      <ToggleMark isOn={value} isDisabled={pressable.disabled} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.S400,
    // Room for a finger, which moves nothing around it.
    marginVertical: -space.S200,
    paddingVertical: space.S200,
  },
  label: { flexShrink: 1 },
}));
