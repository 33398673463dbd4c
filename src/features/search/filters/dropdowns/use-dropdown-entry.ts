import { selectHousePricesFilterEntry, updateHousePricesFilter } from '@/state/house-prices';
import { selectFilterEntry, updateFilter } from '@/state/search';
import type { FilterEntry, FilterKey, HousePricesFilterKey } from '@/state/search-filters';
import { useAppDispatch, useAppSelector, type RootState } from '@/state/store';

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

/** A dropdown's rows and value, from either slice. A key that the slice lacks gives an empty dropdown. */
export function useDropdownEntry(key: DropdownFilterKey, isHousePricesFilter: boolean) {
  const dispatch = useAppDispatch();
  const binding = findBinding(key, isHousePricesFilter);
  const entry = useAppSelector((state) => binding?.select(state));

  return {
    options: entry?.options ?? [],
    value: entry?.selectedValue ?? '',
    setValue: (value: string) => {
      if (binding) dispatch(binding.update(value));
    },
  };
}
