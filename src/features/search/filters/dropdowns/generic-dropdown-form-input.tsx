/*
 * Shows a summary row above a picker for a choice that is kept outside the store's filters. The
 * value comes in as `selectedValue` and a picked option goes out through `onValueChange`, so the
 * summary changes only once the caller passes the new value back.
 */
import { View } from 'react-native';

import { Picker } from '@/design-system/picker';
import { getOptionLabel } from '@/features/search/labels';
import type { FilterOption } from '@/state/search-filters';

import { FormDropdownLabel } from './form-dropdown-label';

type Props = {
  label: string;
  options: readonly FilterOption[];
  /**
   * If no label is found for it among the options, the summary stays blank.
   */
  selectedValue: string;
  onValueChange: (option: FilterOption) => void;
  /**
   * Affects the summary row alone; the picker is rendered either way.
   */
  isOpen: boolean;
  onPress?: () => void;
  isLabelBold?: boolean;
};

/** One choice that its caller holds. */
export function GenericDropdownFormInput({ options, selectedValue, onValueChange, isOpen, ...row }: Props) {
  return (
    <View>
      <FormDropdownLabel
        {...row}
        selectedLabel={getOptionLabel(options, selectedValue) ?? ''}
        isSelected={isOpen}
      />
      <Picker
        pickerData={options}
        value={selectedValue}
        onValueSelected={onValueChange}
        accessibilityLabel={row.label}
      />
    </View>
  );
}
