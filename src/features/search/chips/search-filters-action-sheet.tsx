import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { DeferPresses } from '@/design-system/pressable';
import { useSheetManager } from '@/design-system/sheet';
import { EditedSearch } from '@/features/search/editing';
import {
  buildFilterComponents,
  hasFiltersOf,
  selectSectionFilters,
  useIsAwaitingSmartTags,
  type EditableFilterName,
} from '@/features/search/filters';
import { GestureScrollView } from '@/platform/ui/gesture-root';
import { selectFilterValue } from '@/state/search';
import type { SearchParams, SearchParamsFilters } from '@/state/search-filters';
import { useAppSelector, useAppStore } from '@/state/store';

export const SEARCH_FILTERS_ACTION_SHEET_ID = 'search-filters-action-sheet';

const testIds = { content: 'search-filters-action-sheet-content', submitButton: 'apply-filter' } as const;

type Props = {
  filterName: EditableFilterName;
  /** The search on show. */
  search: SearchParams;
  updateFilters: (filters: SearchParamsFilters) => void;
};

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [SEARCH_FILTERS_ACTION_SHEET_ID]: Props;
  }
}

/** Edits one filter of the search on show. */
export function SearchFiltersActionSheetContent(props: Props) {
  return (
    <EditedSearch search={props.search}>
      <FilterForm {...props} />
    </EditedSearch>
  );
}

function FilterForm({ filterName, search, updateFilters }: Props) {
  const store = useAppStore();
  const { hideSheet } = useSheetManager();
  const section = useAppSelector(selectFilterValue('section'));
  const isAwaitingTags = useIsAwaitingSmartTags(search);

  const apply = () => {
    const state = store.getState();
    // Without a change it stays the same search, and still counts as saved.
    if (!hasFiltersOf(state, search))
      updateFilters({ ...search.filters, ...selectSectionFilters(state, search), section });
    hideSheet();
  };

  return (
    <>
      <View testID={`${testIds.content}-${filterName}`} style={styles.area}>
        <GestureScrollView keyboardShouldPersistTaps="handled">
          <View style={styles.controls}>{buildFilterComponents(filterName, section)}</View>
        </GestureScrollView>
      </View>
      <View style={styles.footer}>
        <DeferPresses when={isAwaitingTags}>
          <Button testID={testIds.submitButton} loading={isAwaitingTags} onPress={apply}>
            Apply Filter
          </Button>
        </DeferPresses>
      </View>
    </>
  );
}

const styles = StyleSheet.create((theme, rt) => ({
  area: {
    flexShrink: 1,
    maxHeight: Math.round(rt.screen.height * 0.8) - rt.insets.top - rt.insets.bottom,
    borderBottomWidth: theme.borderWidths[100],
    borderColor: theme.colors.palette.neutral2,
  },
  controls: { paddingBottom: theme.space.S500 },
  footer: { padding: theme.space.S400 },
}));
