/*
 * Shows a row that sums up a list filter and, while it is open, the check boxes that change it.
 * The selection comes from `useFilter`; a pressed value goes through `toggleChoice` together with
 * that selection, and the result replaces the whole list. Since the caller holds the open state,
 * pressing the row only calls `onPress`, and the boxes appear once `isOpen` comes back true.
 */
import { View } from 'react-native';

import type { FilterKeyOf, FilterOption } from '@/state/search-filters';

import { toggleChoice } from '../choice-rules';
import type { CaptionProps } from '../rows';
import { useFilter } from '../use-filter';
import { FormDropdownLabel } from './form-dropdown-label';
import { MultiSelectDropdown } from './multi-select-dropdown';

/** The caller decides which row is open. */
export type ExpandableProps = { isOpen: boolean; onPress?: () => void };

type Props = ExpandableProps & {
  /**
   * A plain string is short for caption props that hold only a label.
   */
  label: string | CaptionProps;
  filterKey: FilterKeyOf<string[]>;
  options: readonly FilterOption[];
  /**
   * Gets the stored values as they are, so it also has to word an empty selection.
   */
  getSelectedLabel: (selection: string[]) => string;
};

export function MultiSelectDropdownFormInput({
  label,
  filterKey,
  options,
  getSelectedLabel,
  isOpen,
  onPress,
}: Props) {
  const [selection, setSelection] = useFilter(filterKey);

  return (
    <View>
      <FormDropdownLabel
        {...(typeof label === 'string' ? { label } : label)}
        selectedLabel={getSelectedLabel(selection)}
        isSelected={isOpen}
        onPress={onPress}
      />
      {isOpen && (
        <MultiSelectDropdown
          options={options}
          selectedValues={selection}
          onValueChange={(value) => setSelection(toggleChoice(value, selection))}
        />
      )}
    </View>
  );
}
