import { memo, useDeferredValue } from 'react';
import { Keyboard } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import type { SearchType } from '@/config';
import { Button } from '@/design-system/button';
import { selectSectionFilters } from '@/features/search/filters';
import { getNormalisedSearchURL } from '@/features/search/path';
import { getRouteBelow, openAbove, SCREEN, useSearchNavigation } from '@/navigation';
import { randomUUID } from '@/platform/system/crypto';
import { trackEvent } from '@/services/analytics';
import { selectFilterValue, setSavedSearchId } from '@/state/search';
import type { SearchFilters } from '@/state/search-filters';
import { useAppDispatch, useAppSelector, useAppStore } from '@/state/store';
import { addRecentSearch } from '@/state/user';

import { buildSearch, type FiltersRouteParams } from '../build-search';
import { testIds } from '../constants';
import { getSearchResultLabel } from '../get-search-result-label';
import { useHaveFiltersChanged } from '../use-have-filters-changed';
import { useResultCount } from '../use-result-count';

type Props = { route: FiltersRouteParams; isTravelTimeOn: boolean; isSemanticSearchOn: boolean };

const selectSection = selectFilterValue('section');

/** The pressed control is drawn first; the search's path, its count and this button follow a frame later. */
export function SearchButton(props: Props) {
  const section = useDeferredValue(useAppSelector(selectSection));
  const filters = useDeferredValue(useAppSelector(selectSectionFilters));
  return <CountingButton {...props} section={section} filters={filters} />;
}

const CountingButton = memo(function CountingButton({
  route,
  section,
  filters,
  isTravelTimeOn,
  isSemanticSearchOn,
}: Props & { section: SearchType; filters: SearchFilters }) {
  const { geoSuggestion, isLocationFromAutocomplete } = route;
  const { geoIdentifier = '', geoLabel = '' } = geoSuggestion;
  const dispatch = useAppDispatch();
  const navigation = useSearchNavigation();
  const store = useAppStore();
  const haveFiltersChanged = useHaveFiltersChanged();

  const counted = buildSearch(route, { section, filters, isSemanticSearchOn });
  const count = useResultCount(getNormalisedSearchURL(counted.filterParams), isLocationFromAutocomplete);
  const label = getSearchResultLabel(count);
  const lacksTravelTime = isTravelTimeOn && !(filters.duration && filters.transportType);

  const search = () => {
    // The second press of a double tap would remember the search twice.
    if (!navigation.isFocused()) return;

    // From the store, as what is drawn may be one choice behind.
    const chosen = {
      section: selectSection(store.getState()),
      filters: selectSectionFilters(store.getState()),
    };
    const { filterParams, recentFilters } = buildSearch(route, { ...chosen, isSemanticSearchOn });

    if (chosen.filters.incentive?.some(Boolean)) {
      trackEvent({
        eventName: 'Buying Incentive Filter',
        eventCategory: 'search_filters',
        eventAction: 'click',
        eventLabel: 'filter_select_buying_schemes',
      });
    }
    dispatch(addRecentSearch({ kind: 'recent', id: randomUUID(), filters: recentFilters }));
    if (haveFiltersChanged.current) dispatch(setSavedSearchId(null));

    Keyboard.dismiss();
    const params = {
      geoSuggestion: { ...geoSuggestion, geoIdentifier, geoLabel },
      filterParams,
      isLocationFromAutocomplete,
    };
    if (isSemanticSearchOn && !route.skipSemanticFlow)
      return openAbove(navigation, SCREEN.SEARCH_SEMANTIC, { ...params, searchResultCount: count ?? null });

    const results = { ...params, semanticFeatures: route.existingSemanticFeatures };
    // A newly chosen place gets results of its own; changed filters return to the results that they came from.
    if (getRouteBelow(navigation) === SCREEN.SEARCH_LOCATIONS)
      openAbove(navigation, SCREEN.SEARCH_RESULTS, results);
    else navigation.navigate(SCREEN.SEARCH_RESULTS, results);
  };

  return (
    <Button
      testID={testIds.goToResultsButton}
      accessibilityLabel="Search"
      aria-valuetext={label}
      accessibilityHint="Navigates to the search results screen"
      loading={count === undefined}
      disabled={!geoLabel || lacksTravelTime}
      onPress={search}
      style={styles.button}
    >
      {label}
    </Button>
  );
});

const styles = StyleSheet.create((theme) => ({
  button: { flexGrow: 1, paddingHorizontal: theme.space.S200 },
}));
