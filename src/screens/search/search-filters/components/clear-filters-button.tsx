import { createSelector } from '@reduxjs/toolkit';
import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { SEARCH_TYPE, type SearchType } from '@/config';
import { Button } from '@/design-system/button';
import { SECTION_FILTERS } from '@/features/search/filters';
import { getNormalisedSearchURL } from '@/features/search/path';
import { resetForSaleFilters, resetToRentFilters, selectFilterValue } from '@/state/search';
import {
  forSaleFiltersData,
  toRentFiltersData,
  type SearchFilters,
  type SearchParams,
} from '@/state/search-filters';
import { useAppDispatch, useAppSelector, type RootState } from '@/state/store';

import { testIds } from '../constants';

const NOWHERE = { identifier: '', value: '' };

/** "No choice" has several spellings, which all give the same path. */
const toPath = (section: SearchType, filters: SearchFilters) =>
  getNormalisedSearchURL({ page: 1, filters: { ...filters, section, location: NOWHERE } });

const selectIsUnfiltered = createSelector(
  [SECTION_FILTERS[SEARCH_TYPE.FOR_SALE], SECTION_FILTERS[SEARCH_TYPE.TO_RENT]],
  (forSale, toRent) =>
    toPath(SEARCH_TYPE.FOR_SALE, forSale) === toPath(SEARCH_TYPE.FOR_SALE, forSaleFiltersData) &&
    toPath(SEARCH_TYPE.TO_RENT, toRent) === toPath(SEARCH_TYPE.TO_RENT, toRentFiltersData),
);

/** Also half of one, which no search is made with. */
const selectHasTravelTime = (state: RootState) =>
  Boolean(selectFilterValue('duration')(state) || selectFilterValue('transportType')(state));

type Props = { edited: SearchParams | undefined; isTravelTimeOn: boolean };

/** Clears the filters of both sections, for sale and to rent. */
export function ClearFiltersButton({ edited, isTravelTimeOn }: Props) {
  const dispatch = useAppDispatch();
  // The pressed control is drawn first.
  const isUnfiltered = useDeferredValue(useAppSelector((state) => selectIsUnfiltered(state, edited)));
  const hasTravelTime = useAppSelector(selectHasTravelTime) && isTravelTimeOn;

  const clear = () => {
    dispatch(resetToRentFilters());
    dispatch(resetForSaleFilters());
  };

  return (
    <Button
      testID={testIds.clearFilterButton}
      variant="outlined"
      accessibilityLabel="Clear filters"
      accessibilityHint="Resets the currently selected filters"
      disabled={isUnfiltered && !hasTravelTime}
      onPress={clear}
      style={styles.button}
    >
      Clear filters
    </Button>
  );
}

const styles = StyleSheet.create((theme) => ({
  button: { flexGrow: 1, paddingHorizontal: theme.space.S200 },
}));
