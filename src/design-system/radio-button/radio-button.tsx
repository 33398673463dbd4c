import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

const testIds = { radioButton: 'radio-button', radioButtonSelected: 'radio-button-selected' } as const;

const RING_SIZE = 24;
const DOT_SIZE = RING_SIZE * 0.6;

export type RadioButtonProps<Value> = {
  label: string;
  value: Value;
  /** Inside a group, this and `onSelect` come from the group. */
  isSelected?: boolean;
  onSelect?: (value: Value) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function RadioButton<Value>({
  label,
  value,
  isSelected = false,
  onSelect,
  testID,
  style,
}: RadioButtonProps<Value>) {
  const select = () => onSelect?.(value);

  return (
    <Pressable role="radio" aria-label={label} aria-checked={isSelected} onPress={select}>
      <Row align="center" gap="S200" style={[styles.row, style]}>
        <RadioMark isSelected={isSelected} testID={testID} />
        <Text style={styles.label}>{label}</Text>
      </Row>
    </Pressable>
  );
}

/** The ring alone, for a row that is the radio button itself. */
export function RadioMark({ isSelected, testID }: { isSelected: boolean; testID?: string }) {
  return (
    <View testID={testID ?? testIds.radioButton} style={styles.ring}>
      {isSelected && (
        <View testID={testID ? `${testID}-selected` : testIds.radioButtonSelected} style={styles.dot} />
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  row: { alignSelf: 'flex-start', maxWidth: '100%' },
  ring: {
    width: RING_SIZE,
    height: RING_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RING_SIZE / 2,
    borderWidth: theme.borderWidths[100],
    borderColor: theme.colors.radioGroupRadioBorderDefault,
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: theme.colors.radioGroupSelectedBackgroundDefault,
  },
  label: { flexShrink: 1 },
}));
