/*
 * Draws a check box for each option and reports the value of the one pressed. It keeps no
 * selection: a box is checked when its value is in `selectedValues`, so the caller has to pass the
 * changed list back.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Checkbox } from '@/design-system/checkbox';
import type { FilterOption } from '@/state/search-filters';

const MultiSelectDropdownTestIds = {
  LIST: 'multi-select-dropdown-list',
  LIST_ITEM: 'multi-select-dropdown-list-item',
} as const;

type Props = {
  options: readonly FilterOption[];
  selectedValues: readonly string[];
  /**
   * Says which option was pressed but not whether it is now on or off, so the caller works that
   * out from its own selection.
   */
  onValueChange: (value: string) => void;
};

export function MultiSelectDropdown({ options, selectedValues, onValueChange }: Props) {
  // An option's `key` falls back to its `value`. React needs keys that are unique among siblings,
  // so options that share a value must bring keys of their own. The key also ends the test id of
  // the row.
  return (
    <View testID={MultiSelectDropdownTestIds.LIST}>
      {options.map(({ label, value, key = value }) => (
        <Checkbox
          key={key}
          testID={`${MultiSelectDropdownTestIds.LIST_ITEM}-${key}`}
          label={label}
          labelPosition="left"
          value={selectedValues.includes(value)}
          onValueChange={() => onValueChange(value)}
          style={styles.item}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  // The room between two lines belongs to the check box, so that the whole row can be pressed.
  item: {
    paddingVertical: theme.space.S300,
    paddingLeft: theme.space.S400,
    borderBottomWidth: theme.borderWidths[100],
    borderColor: theme.colors.graphicBackgroundAccent,
  },
}));
