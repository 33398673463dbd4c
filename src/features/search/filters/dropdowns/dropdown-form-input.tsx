/*
 * Shows a captioned picker for one filter. `useDropdownEntry` supplies the options, the current
 * value and the setter for the key, and the picker hands back a whole option, of which only the
 * `value` is stored.
 */
import { StyleSheet } from 'react-native-unistyles';

import { Picker } from '@/design-system/picker';

import type { CaptionProps } from '../rows';
import { DropdownField } from './dropdown-field';
import { useDropdownEntry, type DropdownFilterKey } from './use-dropdown-entry';

type Props = CaptionProps & { filterKey: DropdownFilterKey; isHousePricesFilter?: boolean };

/** One choice, bound to a filter of the listing search or of the house prices. */
export function DropdownFormInput({ filterKey, isHousePricesFilter = false, ...caption }: Props) {
  // The flag picks which of the two sets of filters is bound: with it set, choosing `minBedrooms`
  // leaves the listing search unchanged.
  const { options, value, setValue } = useDropdownEntry(filterKey, isHousePricesFilter);

  // The caption is a separate text, so the picker needs the label again as its accessibility
  // label.
  return (
    <DropdownField {...caption}>
      <Picker
        pickerData={options}
        value={value}
        onValueSelected={(option) => setValue(option.value)}
        accessibilityLabel={caption.label}
        androidContainerStyle={styles.picker}
      />
    </DropdownField>
  );
}

const styles = StyleSheet.create((theme) => ({
  picker: { borderBottomWidth: theme.borderWidths[100], borderColor: theme.colors.palette.neutral2 },
}));
