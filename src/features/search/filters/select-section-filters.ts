import { createSelector } from '@reduxjs/toolkit';

import { SEARCH_TYPE, type SearchType } from '@/config';
import {
  forSaleFiltersSelector,
  selectFilterValue,
  selectSmartTags,
  toRentFiltersSelector,
} from '@/state/search';
import {
  FEATURE_OPTIONS,
  FURNISHED_STATE_VALUES,
  PROPERTY_ADDED,
  PROPERTY_AVAILABLE_FROM,
  PROPERTY_SUB_TYPES,
  TENURE_OPTIONS,
  type FilterOption,
  type SearchFilters,
  type SearchParams,
} from '@/state/search-filters';
import type { RootState } from '@/state/store';

import { extractNonSchemeKeywords } from './buying-schemes';

type Offers = { [Name in keyof SearchFilters]?: readonly Pick<FilterOption, 'value'>[] };

/** What the controls offer, for the filters that take certain words only. The web site knows others. */
const OFFERED: Offers = {
  added: PROPERTY_ADDED,
  availableFrom: PROPERTY_AVAILABLE_FROM,
  furnishedState: FURNISHED_STATE_VALUES,
  feature: FEATURE_OPTIONS,
  tenure: TENURE_OPTIONS,
  propertySubType: PROPERTY_SUB_TYPES,
  propertyType: [],
  rentalTerm: [],
  buyerIncentive: [],
  isDevelopment: [],
};

/** What no control shows would narrow a search unseen. So it counts only where the edited search has brought it along. */
function dropUnoffered(chosen: SearchFilters, offered: Offers, edited: SearchFilters = {}): SearchFilters {
  const kept = Object.entries(chosen).map(([name, value]) => {
    const options = offered[name as keyof SearchFilters];
    if (!options) return [name, value];

    const known = ['', ...options.map((option) => option.value), edited[name as keyof SearchFilters]].flat();
    if (Array.isArray(value)) return [name, value.filter((word) => known.includes(word))];
    return [name, known.includes(value) ? value : ''];
  });
  return Object.fromEntries(kept);
}

const selectChoices = (section: SearchType, selectFilters: (state: RootState) => SearchFilters) =>
  createSelector(
    [selectFilters, selectSmartTags(section), (_state: RootState, edited?: SearchParams) => edited?.filters],
    (chosen, tags, edited) => {
      const ownEdited = edited?.section === section ? edited : undefined;
      // Until their list has loaded, any of them may be on offer. But beside those of an edited search the store can hold
      // some that only the other section has, and no chip would show them.
      const isListKnown = tags.length > 0 || ownEdited !== undefined;
      const smartTags = isListKnown ? tags.filter(({ active }) => active) : undefined;
      const offered = { ...OFFERED, smartTags: smartTags?.map(({ key }) => ({ value: key })) };
      const filters = dropUnoffered(chosen, offered, ownEdited);
      // The search is made without one half of it, and no chip would show that.
      const hasTravelTime = Boolean(filters.duration && filters.transportType);
      return hasTravelTime ? filters : { ...filters, duration: '', transportType: '' };
    },
  );

/** What is chosen for each section, as the filters of the edited search, or of a new one. */
export const SECTION_FILTERS = {
  [SEARCH_TYPE.FOR_SALE]: selectChoices(SEARCH_TYPE.FOR_SALE, forSaleFiltersSelector),
  [SEARCH_TYPE.TO_RENT]: selectChoices(
    SEARCH_TYPE.TO_RENT,
    // Both sections share the keywords, but no home to rent has a buying scheme.
    createSelector([toRentFiltersSelector], (toRent) => ({
      ...toRent,
      keywords: extractNonSchemeKeywords(toRent.keywords),
    })),
  ),
};

export const selectSectionFilters = (state: RootState, edited?: SearchParams): SearchFilters =>
  SECTION_FILTERS[selectFilterValue('section')(state)](state, edited);
