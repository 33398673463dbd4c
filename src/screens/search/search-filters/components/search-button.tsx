/*
 * Draws the button that starts the search and shows how many homes it would find. The outer
 * component reads the section and filters from the store and hands them on deferred. The inner one
 * builds a search from them, turns it into a path for the count and turns the count into the
 * label. A press reads the store afresh, builds the search again, remembers it as a recent one and
 * then navigates.
 */
import { memo, useDeferredValue } from 'react';
import { Keyboard } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { SearchType } from '@/config';
import { Button } from '@/design-system/button';
import { DeferPresses } from '@/design-system/pressable';
import { hasFiltersOf, selectSectionFilters, useIsAwaitingSmartTags } from '@/features/search/filters';
import { getNormalisedSearchURL } from '@/features/search/path';
import { openAbove, SCREEN, useSearchNavigation, type SearchFiltersRouteParams } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import { trackEvent } from '@/services/analytics';
import { selectFilterValue } from '@/state/search';
import type { SearchFilters } from '@/state/search-filters';
import { useAppDispatch, useAppSelector, useAppStore } from '@/state/store';
import { addRecentSearch } from '@/state/user';

import { buildSearch } from '../build-search';
import { testIds } from '../constants';
import { getSearchResultLabel } from '../get-search-result-label';
import { useResultCount } from '../use-result-count';

type Props = { route: SearchFiltersRouteParams; isTravelTimeOn: boolean; isSemanticSearchOn: boolean };

const selectSection = selectFilterValue('section');

/** The pressed control is drawn first; the search's path, its count and this button follow a frame later. */
export function SearchButton(props: Props) {
  const section = useDeferredValue(useAppSelector(selectSection));
  const filters = useDeferredValue(
    useAppSelector((state) => selectSectionFilters(state, props.route.filterParams)),
  );
  return <CountingButton {...props} section={section} filters={filters} />;
}

/**
 * With memo, the urgent render after a choice stops here, since the deferred section and filters
 * are still the old ones. Without it, the path would be rebuilt before the pressed control is
 * drawn.
 */
const CountingButton = memo(function CountingButton({
  route,
  section,
  filters,
  isTravelTimeOn,
  isSemanticSearchOn,
}: Props & { section: SearchType; filters: SearchFilters }) {
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const store = useAppStore();

  const counted = buildSearch(route, { section, filters, isSemanticSearchOn });
  // The order changes nothing about the number.
  const path = getNormalisedSearchURL({ ...counted.search.filterParams, sortOrder: undefined });
  const count = useResultCount(path, route.isLocationFromAutocomplete);
  const label = getSearchResultLabel(count);
  const isAwaitingTags = useIsAwaitingSmartTags(route.filterParams);
  // Both halves are needed: a duration of '1800' with an empty transport type keeps the button
  // disabled, but only while the switch is on.
  const lacksTravelTime = isTravelTimeOn && !(filters.duration && filters.transportType);

  const startSearch = () => {
    // From the store, as what is drawn may be one choice behind.
    const state = store.getState();
    // A route without filterParams has nothing to compare with, so isUnchanged is then undefined
    // and not true.
    const chosen = {
      section: selectSection(state),
      filters: selectSectionFilters(state, route.filterParams),
      isUnchanged: route.filterParams && hasFiltersOf(state, route.filterParams),
    };
    const { search, recentFilters } = buildSearch(route, { ...chosen, isSemanticSearchOn });

    // A list that holds only empty entries does not count as a chosen scheme, hence the test of
    // its entries and not of its length.
    if (chosen.filters.incentive?.some(Boolean)) {
      trackEvent({
        eventName: 'Buying Incentive Filter',
        eventCategory: 'search_filters',
        eventAction: 'click',
        eventLabel: 'filter_select_buying_schemes',
      });
    }
    dispatch(addRecentSearch({ kind: 'recent', id: randomUUID(), filters: recentFilters }));
    Keyboard.dismiss();

    // A route with skipSemanticFlow goes to the plain results even when the flag is on. The
    // semantic screen gets null for a count that is still undefined.
    if (isSemanticSearchOn && !route.skipSemanticFlow)
      openAbove(navigation, SCREEN.SEARCH_SEMANTIC, { ...search, searchResultCount: count ?? null });
    // To the results below, if there are any: they show the new search, and Back leads on from them as before.
    else navigation.navigate(SCREEN.SEARCH_RESULTS, search);
  };

  return (
    <DeferPresses when={isAwaitingTags}>
      <Button
        testID={testIds.goToResultsButton}
        accessibilityLabel="Search"
        aria-valuetext={label}
        accessibilityHint="Navigates to the search results screen"
        loading={count === undefined || isAwaitingTags}
        disabled={!route.geoSuggestion.geoLabel || lacksTravelTime}
        onPress={startSearch}
        style={styles.button}
      >
        {label}
      </Button>
    </DeferPresses>
  );
});

const styles = StyleSheet.create((theme) => ({
  button: { flexGrow: 1, paddingHorizontal: theme.space.S200 },
}));
