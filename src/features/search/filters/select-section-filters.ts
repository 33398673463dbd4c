import { createSelector } from '@reduxjs/toolkit';

import { SEARCH_TYPE } from '@/config';
import { forSaleFiltersSelector, selectFilterValue, toRentFiltersSelector } from '@/state/search';
import type { SearchFilters } from '@/state/search-filters';

import { extractNonSchemeKeywords } from './buying-schemes';

/** The chosen section's filters. Both share the keywords, but no home to rent has a buying scheme. */
export const selectSectionFilters = createSelector(
  [selectFilterValue('section'), forSaleFiltersSelector, toRentFiltersSelector],
  (section, forSale, toRent): SearchFilters =>
    section === SEARCH_TYPE.TO_RENT
      ? { ...toRent, keywords: extractNonSchemeKeywords(toRent.keywords) }
      : forSale,
);
