import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { SearchSortOrder } from '@/config';
import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { useSheetManager } from '@/design-system/sheet';
import { Text } from '@/design-system/text';
import { selectSearch, setRecommendedFlag } from '@/state/search';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { getTotalResultsText } from '../outcome';
import { SORT_OPTIONS, SORT_RESULTS_ACTION_SHEET_ID } from '../sort/sort-orders';
import type { SortedSearchParams } from '../use-search-params';

export type SortingProps = { searchParams: SortedSearchParams; onSort: (sortOrder: SearchSortOrder) => void };

type Props = SortingProps & { totalResults: number; totalResultsWasLimited?: boolean; testID?: string };

const CHEVRON_SIZE = 20;

export const SearchResultsHeader = memo(function SearchResultsHeader({
  totalResults,
  totalResultsWasLimited,
  searchParams: { sortOrder, filters },
  onSort,
  testID,
}: Props) {
  const { showSheet } = useSheetManager();
  const dispatch = useAppDispatch();

  const hasSeenRecommended = useAppSelector((state) => selectSearch(state).recommendedPlusBoostFlag);
  useEffect(() => {
    if (!hasSeenRecommended) dispatch(setRecommendedFlag(true));
  }, [dispatch, hasSeenRecommended]);

  const count = getTotalResultsText(totalResults, totalResultsWasLimited);
  if (!count) return null;

  function openSortSheet() {
    const hasSemanticKeywords = Boolean(filters.semanticKeywords?.length);
    showSheet(SORT_RESULTS_ACTION_SHEET_ID, { payload: { sortOrder, hasSemanticKeywords, onSort } });
  }

  return (
    <View testID={testID} style={styles.row}>
      <Text testID="total-results" style={styles.count}>
        {count}
      </Text>
      <Pressable
        testID="sort-button"
        role="button"
        aria-label={`Sort by: ${SORT_OPTIONS[sortOrder]}`}
        onPress={openSortSheet}
        style={styles.sortButton}
      >
        <Text fontFamily="bodySemiBold">{SORT_OPTIONS[sortOrder]}</Text>
        <Icon name="chevronDown" size={CHEVRON_SIZE} />
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { flexShrink: 1, color: theme.colors.inputTextPlaceholder },
  sortButton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.S100,
    minHeight: theme.sizes.L200,
    paddingLeft: theme.space.S400,
  },
}));
