import { hasFiltersOf } from '@/features/search/filters';
import { selectFilterValue, selectSmartTags, setFilters, toFilterValues, updateFilter } from '@/state/search';
import type { FilterKey, SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { store } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

let stopWaiting = () => {};

/**
 * Both sections share the chosen features, and which of them this section offers is known once its list has come. Those
 * that this search lacks are taken out then. What only the other section offers stays chosen there.
 */
function dropOtherFeaturesOnceListed({ section, smartTags: own = [] }: SearchParamsFilters): void {
  const chosen = selectFilterValue('smartTags')(store.getState());

  stopWaiting = store.subscribe(() => {
    const state = store.getState();
    const hasChosenOthers = selectFilterValue('smartTags')(state) !== chosen;
    if (hasChosenOthers) return stopWaiting();
    // The user may be looking at the other section.
    if (selectFilterValue('section')(state) !== section) return;

    const offered = selectSmartTags(section)(state).filter(({ active }) => active);
    if (offered.length === 0) return;
    stopWaiting();
    const others = offered.map(({ key }) => key).filter((key) => !own.includes(key));
    const kept = chosen.filter((key) => !others.includes(key));
    store.dispatch(updateFilter('smartTags', kept));
  });
}

/**
 * Gets a search into the store, to be edited or for the next one to start from. If the store makes this search already,
 * only the section is turned, and the other section keeps the filters that were chosen for it.
 */
export function loadSearch(search: SearchParams): void {
  const { section } = search.filters;
  stopWaiting();
  store.dispatch(updateFilter('section', section));
  if (!hasFiltersOf(store.getState(), search)) store.dispatch(setFilters(search));
  else if (selectSmartTags(section)(store.getState()).length === 0)
    dropOtherFeaturesOnceListed(search.filters);
}

/** The same, with the filters that have changed since. The store's others stay as they are. */
export function loadChanges(search: SearchParams, changed: SearchParamsFilters): void {
  loadSearch(search);
  const before = toFilterValues(search.filters);
  const after = toFilterValues(changed);
  for (const key of Object.keys(after) as FilterKey[]) {
    if (!isDeepEqual(before[key], after[key])) store.dispatch(updateFilter(key, after[key]));
  }
}
