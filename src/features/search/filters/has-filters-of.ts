import { searchReducer, selectFilterValue, setFilters } from '@/state/search';
import type { SearchParams } from '@/state/search-filters';
import type { RootState } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

import { selectSectionFilters } from './select-section-filters';

/** Where "0" means no more than "". Elsewhere it is a choice, like a studio or the keyword "0". */
const ZERO_IS_NO_CHOICE = ['radius', 'priceMin', 'priceMax'];

/** A text that is the same for equal choices, also when they were made in another order. */
function toComparable([name, value]: [string, unknown]): string {
  if (value === '0' && ZERO_IS_NO_CHOICE.includes(name)) return '';
  return Array.isArray(value) ? [...value].sort().join() : String(value);
}

function getChoices(state: RootState, edited: SearchParams): string[] {
  const section = selectFilterValue('section')(state);
  return [section, ...Object.entries(selectSectionFilters(state, edited)).map(toComparable)];
}

/** Whether the store makes this search: the same one as after loading it. */
export function hasFiltersOf(state: RootState, search: SearchParams): boolean {
  const loaded = { ...state, search: searchReducer(state.search, setFilters(search)) };
  return isDeepEqual(getChoices(state, search), getChoices(loaded, search));
}
