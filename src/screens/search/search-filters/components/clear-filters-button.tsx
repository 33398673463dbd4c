import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import {
  forSaleFiltersSelector,
  resetForSaleFilters,
  resetToRentFilters,
  toRentFiltersSelector,
} from '@/state/search';
import { forSaleFiltersData, toRentFiltersData } from '@/state/search-filters';
import { useAppDispatch, useAppSelector, type RootState } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

import { testIds } from '../constants';

const selectIsUnfiltered = (state: RootState) =>
  isDeepEqual(forSaleFiltersSelector(state), forSaleFiltersData) &&
  isDeepEqual(toRentFiltersSelector(state), toRentFiltersData);

/** Stands for both sections, whichever is shown. */
export function ClearFiltersButton() {
  const dispatch = useAppDispatch();
  // The pressed control is drawn first.
  const isUnfiltered = useDeferredValue(useAppSelector(selectIsUnfiltered));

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
      disabled={isUnfiltered}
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
