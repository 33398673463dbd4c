import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useErrorRef } from '@/design-system/shown-errors';
import { Text } from '@/design-system/text';

import { PickerField, type PickerEntry } from './picker-field';
import { PickerRange } from './picker-range';

const PICKER_TEST_ID = { picker: 'picker' } as const;

export type PickerProps<Entry extends PickerEntry> = {
  pickerData: readonly Entry[];
  /** A value that no entry has shows the first entry. */
  value?: Entry['value'] | null;
  onValueSelected?: (entry: Entry) => void;
  /** What is being chosen, such as "Search radius". */
  accessibilityLabel?: string;
  error?: boolean;
  helperText?: string;
  /** Replaces the frame's own style. */
  androidContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Picker<Entry extends PickerEntry>({
  pickerData,
  value,
  onValueSelected,
  accessibilityLabel = 'Select an option',
  error = false,
  helperText,
  androidContainerStyle,
  testID,
}: PickerProps<Entry>) {
  const errorRef = useErrorRef();

  return (
    <View testID={testID}>
      <PickerField
        testID={PICKER_TEST_ID.picker}
        entries={pickerData}
        value={value}
        onSelect={onValueSelected}
        accessibilityLabel={accessibilityLabel}
        style={androidContainerStyle ?? styles.frame}
      />
      {error && helperText ? (
        <Text ref={errorRef} role="alert" fontGroup="knife" style={styles.error}>
          {helperText}
        </Text>
      ) : null}
    </View>
  );
}

Picker.Range = PickerRange;

const styles = StyleSheet.create((theme) => ({
  frame: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginTop: theme.space.S100,
    paddingVertical: theme.borderWidths[100],
    paddingHorizontal: theme.space.S200,
    borderWidth: theme.borderWidths[100],
    borderColor: theme.colors.inputBorderDefault,
    borderRadius: theme.radii[300],
    backgroundColor: theme.colors.inputBackgroundDefault,
  },
  error: { marginTop: theme.space.S100, color: theme.colors.inputHelpTextError },
}));
