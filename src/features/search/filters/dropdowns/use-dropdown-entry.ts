/*
 * Gives a dropdown its rows, its current value and a setter, whichever of two store slices holds
 * the filter. The key and the flag pick a binding, which pairs the selector and the action creator
 * of one slice. The selected entry then passes through offerValue, which may add a row for a
 * number outside the list. A chosen value goes back to the same slice through the binding's
 * action.
 */
import { getDurationLabel, getRadiusLabel } from '@/features/search/labels';
import { selectHousePricesFilterEntry, updateHousePricesFilter } from '@/state/house-prices';
import { selectFilterEntry, updateFilter } from '@/state/search';
import {
  formatRent,
  type FilterEntry,
  type FilterKey,
  type FilterOption,
  type HousePricesFilterKey,
} from '@/state/search-filters';
import { useAppDispatch, useAppSelector, type RootState } from '@/state/store';
import { formatPrice } from '@/utils/format';

/**
 * The literal types kept here build DropdownFilterKey, so a key added to this list also needs an
 * entry in ROW_LABELS before the code compiles.
 */
const searchDropdownFilterKeys = [
  'radius',
  'duration',
  'transportType',
  'minBedrooms',
  'maxBedrooms',
  'minBathrooms',
  'maxBathrooms',
  'minPrice',
  'maxPrice',
  'minPriceMonthly',
  'maxPriceMonthly',
  'propertyAdded',
  'propertyAvailableFrom',
  'furnishedState',
  'sizeSqft',
] as const satisfies FilterKey[];

const housePricesDropdownFilterKeys = [
  'lastSoldWithin',
  'minBedrooms',
  'maxBedrooms',
  'minBathrooms',
  'maxBathrooms',
] as const satisfies HousePricesFilterKey[];

type SearchKey = (typeof searchDropdownFilterKeys)[number];
type HousePricesKey = (typeof housePricesDropdownFilterKeys)[number];
export type DropdownFilterKey = SearchKey | HousePricesKey;

const isSearchFilterKey = (key: string): key is SearchKey =>
  searchDropdownFilterKeys.some((known) => known === key);

const isHousePricesFilterKey = (key: string): key is HousePricesKey =>
  housePricesDropdownFilterKeys.some((known) => known === key);

type Binding = {
  select: (state: RootState) => FilterEntry<string>;
  update: (value: string) => ReturnType<typeof updateFilter | typeof updateHousePricesFilter>;
};

/**
 * The flag decides, not the key alone: minBedrooms is in both lists and would otherwise be
 * ambiguous. With the flag set, radius finds no binding; without it, lastSoldWithin finds none.
 */
function findBinding(key: DropdownFilterKey, isHousePricesFilter: boolean): Binding | undefined {
  if (isHousePricesFilter && isHousePricesFilterKey(key)) {
    return {
      select: selectHousePricesFilterEntry(key),
      update: (value) => updateHousePricesFilter(key, value),
    };
  }
  if (!isHousePricesFilter && isSearchFilterKey(key)) {
    return { select: selectFilterEntry(key), update: (value) => updateFilter(key, value) };
  }
  return undefined;
}

const toPriceRow = (price: string) => formatPrice(Number(price));
const toRentRow = (rent: string) => formatRent(Number(rent));

/** How a number that no row has reads as one. Null where only the rows' own values can be chosen. */
const ROW_LABELS: Record<DropdownFilterKey, ((value: string) => string) | null> = {
  radius: getRadiusLabel,
  duration: getDurationLabel,
  minBedrooms: String,
  maxBedrooms: String,
  minBathrooms: String,
  maxBathrooms: String,
  minPrice: toPriceRow,
  maxPrice: toPriceRow,
  minPriceMonthly: toRentRow,
  maxPriceMonthly: toRentRow,
  sizeSqft: (size) => `${size}+`,
  transportType: null,
  propertyAdded: null,
  propertyAvailableFrom: null,
  furnishedState: null,
  lastSoldWithin: null,
};

/** A link may bring a number that no row has. It applies, and so it is offered. */
function offerValue(key: DropdownFilterKey, options: readonly FilterOption[], value: string) {
  const toLabel = ROW_LABELS[key];
  // An empty text counts as 0 and a word as NaN; neither is above 0, so both leave the rows as
  // they are.
  if (!toLabel || !(Number(value) > 0) || options.some((option) => option.value === value)) return options;
  // The spread makes a new array, because sort works in place and the options come from the store.
  // For sizeSqft, a value of 750 between rows of 500 and 1000 lands between them as "750+".
  return [...options, { label: toLabel(value), value }].sort(
    (one, other) => Number(one.value) - Number(other.value),
  );
}

/** A dropdown's rows and value, from either slice. A key that the slice lacks gives an empty dropdown. */
export function useDropdownEntry(key: DropdownFilterKey, isHousePricesFilter: boolean) {
  const dispatch = useAppDispatch();
  const binding = findBinding(key, isHousePricesFilter);
  // The hook runs even without a binding, which keeps the order of hooks the same when the key or
  // flag changes.
  const entry = useAppSelector((state) => binding?.select(state));

  const value = entry?.selectedValue ?? '';

  return {
    options: offerValue(key, entry?.options ?? [], value),
    value,
    setValue: (next: string) => {
      if (binding) dispatch(binding.update(next));
    },
  };
}
