import { selectFilterValue, updateFilter } from '@/state/search';
import type { FilterKey, FilterValues } from '@/state/search-filters';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** One filter's value and its setter. The caller is redrawn only when that value changes. */
export function useFilter<Key extends FilterKey>(key: Key) {
  const dispatch = useAppDispatch();
  const value = useAppSelector(selectFilterValue(key));
  const setValue = (next: FilterValues[Key]) => {
    dispatch(updateFilter(key, next));
  };

  return [value, setValue] as const;
}
