import { Keyboard } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { selectSectionFilters } from '@/features/search-filters';
import { getNormalisedSearchURL } from '@/features/search-path';
import { SCREEN, useAppNavigation } from '@/navigation';
import { randomUUID } from '@/platform/crypto';
import { trackEvent } from '@/services/analytics';
import { selectFilterValue, setSavedSearchId } from '@/state/search';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { addRecentSearch } from '@/state/user';

import { buildSearch, type FiltersRouteParams } from '../build-search';
import { testIds } from '../constants';
import { getSearchResultLabel } from '../get-search-result-label';
import { useHaveFiltersChanged } from '../use-have-filters-changed';
import { useResultCount } from '../use-result-count';

type Props = { route: FiltersRouteParams; isTravelTimeOn: boolean; isSemanticSearchOn: boolean };

export function SearchButton({ route, isTravelTimeOn, isSemanticSearchOn }: Props) {
  const { geoSuggestion, isLocationFromAutocomplete } = route;
  const { geoIdentifier = '', geoLabel = '' } = geoSuggestion;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const section = useAppSelector(selectFilterValue('section'));
  const filters = useAppSelector(selectSectionFilters);
  const haveFiltersChanged = useHaveFiltersChanged();

  const { filterParams, recentFilters } = buildSearch(route, { section, filters, isSemanticSearchOn });
  const count = useResultCount(getNormalisedSearchURL(filterParams), isLocationFromAutocomplete);
  const label = getSearchResultLabel(count);
  const lacksTravelTime = isTravelTimeOn && !(filters.duration && filters.transportType);

  const search = () => {
    // The second press of a double tap would remember the search twice.
    if (!navigation.isFocused()) return;

    if (filters.incentive?.some(Boolean)) {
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
    navigation.navigate(SCREEN.SEARCH_RESULTS, {
      geoSuggestion: { ...geoSuggestion, geoIdentifier, geoLabel },
      filterParams,
      isLocationFromAutocomplete,
    });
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
}

const styles = StyleSheet.create((theme) => ({
  button: { flexGrow: 1, paddingHorizontal: theme.space.S200 },
}));
