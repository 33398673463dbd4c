/*
 * Shows a lower and an upper picker under one caption, each bound to a filter of its own. A picked
 * value goes through `limitBound` with the current value of the other end before it is stored.
 * Only the end that was changed is written, so it is the new choice that gives way, not the
 * earlier one.
 */
import { PickerRange } from '@/design-system/picker';

import { limitBound } from '../choice-rules';
import { DropdownField } from './dropdown-field';
import { useDropdownEntry, type DropdownFilterKey } from './use-dropdown-entry';

type Props = {
  label: string;
  filterKey: readonly [lower: DropdownFilterKey, upper: DropdownFilterKey];
  /** Among prices "0" is no bound. */
  arePrices?: boolean;
  isHousePricesFilter?: boolean;
};

export function RangeDropdownFormInput({
  label,
  filterKey: [lowerKey, upperKey],
  arePrices = false,
  isHousePricesFilter = false,
}: Props) {
  const lower = useDropdownEntry(lowerKey, isHousePricesFilter);
  const upper = useDropdownEntry(upperKey, isHousePricesFilter);

  // If the minimum is 4 and the user picks 2 as the maximum, `limitBound` gets 'upper' with a
  // lower of '4' and an upper of '2', and its result is stored as the maximum.
  return (
    <DropdownField label={label}>
      <PickerRange
        fromOptions={lower.options}
        toOptions={upper.options}
        fromValue={lower.value}
        toValue={upper.value}
        onFromChange={({ value }) =>
          lower.setValue(limitBound('lower', { lower: value, upper: upper.value }, arePrices))
        }
        onToChange={({ value }) =>
          upper.setValue(limitBound('upper', { lower: lower.value, upper: value }, arePrices))
        }
        fromAccessibilityLabel={`${label}, minimum`}
        toAccessibilityLabel={`${label}, maximum`}
      />
    </DropdownField>
  );
}
