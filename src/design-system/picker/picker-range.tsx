import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';

import { PickerField, type PickerEntry } from './picker-field';

const PICKER_RANGE_TEST_ID = { fromPicker: 'picker-range-from', toPicker: 'picker-range-to' } as const;

type Props<From extends PickerEntry, To extends PickerEntry> = {
  fromOptions: readonly From[];
  toOptions: readonly To[];
  fromValue?: From['value'] | null;
  toValue?: To['value'] | null;
  onFromChange?: (entry: From) => void;
  onToChange?: (entry: To) => void;
  fromAccessibilityLabel?: string;
  toAccessibilityLabel?: string;
  testID?: string;
};

/** Two independent pickers; the caller keeps them in order through the options it passes. */
export function PickerRange<From extends PickerEntry, To extends PickerEntry>({
  fromOptions,
  toOptions,
  fromValue,
  toValue,
  onFromChange,
  onToChange,
  fromAccessibilityLabel = 'Minimum',
  toAccessibilityLabel = 'Maximum',
  testID,
}: Props<From, To>) {
  return (
    <Row testID={testID} justify="space-between" style={styles.range}>
      <PickerField
        testID={PICKER_RANGE_TEST_ID.fromPicker}
        entries={fromOptions}
        value={fromValue}
        onSelect={onFromChange}
        accessibilityLabel={fromAccessibilityLabel}
        style={styles.cell}
      />
      <PickerField
        testID={PICKER_RANGE_TEST_ID.toPicker}
        entries={toOptions}
        value={toValue}
        onSelect={onToChange}
        accessibilityLabel={toAccessibilityLabel}
        style={styles.cell}
      />
    </Row>
  );
}

const styles = StyleSheet.create((theme) => ({
  range: { flexGrow: 1, flexShrink: 1, gap: 20 },
  cell: { flex: 1, borderBottomWidth: theme.borderWidths[100], borderColor: theme.colors.palette.neutral2 },
}));
