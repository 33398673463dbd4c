import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { Container, Screen } from '@/design-system/screen';
import { BottomButtonContainer, DropdownFormInput, RangeDropdownFormInput } from '@/features/search/filters';
import { openAbove, SCREEN, useHiddenTabBar, type ScreenProps } from '@/navigation';
import {
  housePricesFilterSelector,
  initialHousePricesFilterValues,
  resetHousePricesFilters,
} from '@/state/house-prices';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { isDeepEqual } from '@/utils/equal';

import { PlaceBar } from '../place-bar';
import { PropertyType } from './property-type-selection';

const SAFE_AREA_EDGES = ['top', 'bottom'] as const;

/** Each choice is stored at once. No search reads them yet: the API has no room counts for the map's search. */
export function HousePricesFiltersScreen({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.HOUSE_PRICES_SEARCH_FILTERS>) {
  const { geoSuggestion } = route.params;
  const dispatch = useAppDispatch();
  const isUnfiltered = isDeepEqual(useAppSelector(housePricesFilterSelector), initialHousePricesFilterValues);
  useHiddenTabBar();

  const openMap = () => openAbove(navigation, SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH, { geoSuggestion });

  return (
    <Screen safeAreaEdges={SAFE_AREA_EDGES}>
      <PlaceBar
        testID="house-prices-filters-screen-search-bar"
        place={geoSuggestion.geoLabel ?? ''}
        tone="brand"
        onPress={openMap}
        onBack={() => navigation.goBack()}
        end={{
          icon: 'edit',
          accessibilityLabel: 'Edit search location',
          accessibilityHint: 'Opens the search input to edit your location',
          onPress: openMap,
        }}
      />
      <ScrollView>
        <Container stretch={false} style={styles.options}>
          <Column paddingHorizontal="S400">
            <DropdownFormInput isHousePricesFilter label="Last sold within" filterKey="lastSoldWithin" />
            <RangeDropdownFormInput
              isHousePricesFilter
              label="Bedrooms"
              filterKey={['minBedrooms', 'maxBedrooms']}
            />
            <RangeDropdownFormInput
              isHousePricesFilter
              label="Bathrooms"
              filterKey={['minBathrooms', 'maxBathrooms']}
            />
          </Column>
          <PropertyType />
        </Container>
      </ScrollView>
      <BottomButtonContainer>
        <Button
          testID="clear-house-prices-filter-button"
          variant="outlined"
          disabled={isUnfiltered}
          accessibilityLabel="Clear filters"
          accessibilityHint="Resets the currently selected filters"
          onPress={() => dispatch(resetHousePricesFilters())}
          style={styles.half}
        >
          Clear filters
        </Button>
        <Button
          testID="go-to-house-prices-results-button"
          disabled={!geoSuggestion.geoLabel}
          accessibilityLabel="Search"
          accessibilityHint="Navigates back to the house prices map screen with the selected filters applied"
          onPress={openMap}
          style={styles.half}
        >
          Apply filters
        </Button>
      </BottomButtonContainer>
    </Screen>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  options: { gap: space.S500, paddingBottom: space.S500 },
  half: { flex: 1 },
}));
