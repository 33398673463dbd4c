import { PickerRange } from '@/design-system/picker';

import { limitBound } from '../choice-rules';
import { DropdownField } from './dropdown-field';
import { useDropdownEntry, type DropdownFilterKey } from './use-dropdown-entry';

type Props = {
  label: string;
  filterKey: readonly [lower: DropdownFilterKey, upper: DropdownFilterKey];
  /** For prices, among which "0" is no bound. */
  toPriceLabel?: (price: number) => string;
  isHousePricesFilter?: boolean;
};

export function RangeDropdownFormInput({
  label,
  filterKey: [lowerKey, upperKey],
  toPriceLabel,
  isHousePricesFilter = false,
}: Props) {
  const lower = useDropdownEntry(lowerKey, isHousePricesFilter);
  const upper = useDropdownEntry(upperKey, isHousePricesFilter);
  const arePrices = toPriceLabel !== undefined;

  /** A link may bring a price that lies between two rows. It applies, and so it is offered. */
  function getRows({ options, value }: typeof lower) {
    const price = Number(value);
    if (!arePrices || !price || options.some((option) => option.value === value)) return options;
    return [...options, { label: toPriceLabel(price), value }].sort(
      (one, other) => Number(one.value) - Number(other.value),
    );
  }

  return (
    <DropdownField label={label}>
      <PickerRange
        fromOptions={getRows(lower)}
        toOptions={getRows(upper)}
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
