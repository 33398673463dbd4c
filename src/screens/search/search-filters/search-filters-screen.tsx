/*
 * Puts together the screen on which a search is edited before it is run. Opening it loads the
 * route's filters, unless the store already holds them; from then on the controls write to the
 * store, and the two buttons at the bottom read from it. The place stays in the route's params and
 * is not a filter. A return from the results brings their search into both, so that the store and
 * the route go on describing the same one.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useDeferredValue, useLayoutEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { SEARCH_TYPE } from '@/config';
import { Column } from '@/design-system/layout';
import { Container, DEFAULT_BOTTOM_OFFSET, Screen } from '@/design-system/screen';
import { TabsBar } from '@/design-system/tabs-bar';
import { EditedSearch, loadSearch } from '@/features/search/editing';
import { BottomButtonContainer, FilterSwitch } from '@/features/search/filters';
import { useReturnFromResults } from '@/features/search/on-show';
import { SCREEN, useHiddenTabBar, type ScreenProps } from '@/navigation';
import { KeyboardAwareScrollView } from '@/platform/ui/keyboard';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';
import { useActiveSearch } from '@/state/active-search';
import { selectFilterValue, updateFilter } from '@/state/search';
import { useAppDispatch, useAppSelector } from '@/state/store';

import { UNNAMED_MAP_AREA } from '../unnamed-map-area';
import { ClearFiltersButton } from './components/clear-filters-button';
import { ForSaleFilters, ToRentFilters } from './components/filter-lists';
import { PlaceBar } from './components/place-bar';
import { SearchButton } from './components/search-button';
import { FOR_SALE_TAB, testIds, TO_RENT_TAB } from './constants';
import { useTravelTimeSwitch } from './use-travel-time-switch';

const TABS = [{ key: FOR_SALE_TAB }, { key: TO_RENT_TAB }];

type Props = ScreenProps<typeof SCREEN.SEARCH_FILTERS>;

export function SearchFiltersScreen(props: Props) {
  // With isInStore the store's filters are the newer ones, and passing undefined keeps the route's
  // from replacing them.
  const { filterParams, isInStore } = props.route.params;
  return (
    <EditedSearch search={isInStore ? undefined : filterParams}>
      <Filters {...props} />
    </EditedSearch>
  );
}

/** Reads the section and no other filter: each control and button follows the store by itself. */
function Filters({ route: { params }, navigation }: Props) {
  const dispatch = useAppDispatch();
  const setSearch = useActiveSearch.use.setSearch();
  const isToRent = useAppSelector(selectFilterValue('section')) === SEARCH_TYPE.TO_RENT;
  const isSemanticSearchOn = useIsFlagOn(AmplitudeFlag.SEMANTIC_SEARCH);
  // Before the switch below, which reads the filters on return too.
  useReturnFromResults((search) => {
    // The store takes the filters; the params take the whole search with its place, which the bar
    // at the top and the search button read.
    loadSearch(search.filterParams);
    navigation.setParams(search);
  });
  const [isTravelTimeOn, setIsTravelTimeOn] = useTravelTimeSwitch();
  // The switch moves first; the rows that it swaps follow a frame later.
  const showsTravelTime = useDeferredValue(isTravelTimeOn);
  const list = useRef<ScrollView>(null);

  useHiddenTabBar(SCREEN.SEARCH_SEMANTIC);
  // Brings the list back to its top each time the screen gets the focus. The callback has to stay
  // the same function, or the effect would run again after every render and pull the list up while
  // the user is choosing.
  useFocusEffect(useCallback(() => list.current?.scrollTo({ y: 0, animated: false }), []));
  // A layout effect, so the route's section is in the store before the first frame is shown and
  // the wrong tab does not flash up. A press on a tab changes the store and not the param, so this
  // does not run again and undo it.
  useLayoutEffect(() => {
    if (params.section) dispatch(updateFilter('section', params.section));
  }, [params.section, dispatch]);

  // The tab bar hands back the key of the pressed tab. Every key other than the one for renting
  // means for sale.
  const showSection = (tab: string) => {
    setSearch({ geoLabel: params.geoSuggestion.geoLabel ?? '' });
    dispatch(updateFilter('section', tab === TO_RENT_TAB ? SEARCH_TYPE.TO_RENT : SEARCH_TYPE.FOR_SALE));
  };

  // The server measures distances from a place, and would ignore a radius around an area of the map that has none.
  const hasPlace = params.geoSuggestion.geoIdentifier !== UNNAMED_MAP_AREA;
  // The two lists are different components, so React takes one down and builds the other when the
  // section changes. State kept inside a list does not survive that.
  const FilterList = isToRent ? ToRentFilters : ForSaleFilters;

  return (
    <Screen safeAreaEdges={['top', 'bottom']}>
      <PlaceBar geoLabel={params.geoSuggestion.geoLabel} />
      <KeyboardAwareScrollView
        ref={list}
        bottomOffset={DEFAULT_BOTTOM_OFFSET}
        keyboardShouldPersistTaps="handled"
      >
        <Container stretch={false}>
          <Column paddingHorizontal="S400" gap="S200">
            <TabsBar
              variant="block"
              routes={TABS}
              activeKey={isToRent ? TO_RENT_TAB : FOR_SALE_TAB}
              onTabPress={showSection}
            />
            {hasPlace && (
              <FilterSwitch
                rowTestID={testIds.travelTimeFilterRow}
                testID={testIds.travelTimeToggle}
                label="Search by travel time"
                value={isTravelTimeOn}
                onValueChange={setIsTravelTimeOn}
              />
            )}
          </Column>
          <FilterList
            isDistanceFilterEnabled={hasPlace}
            isTravelTimeFilterEnabled={showsTravelTime}
            isKeywordsFilterEnabled={!isSemanticSearchOn}
          />
        </Container>
      </KeyboardAwareScrollView>
      <BottomButtonContainer>
        <Column flex={1}>
          <ClearFiltersButton edited={params.filterParams} isTravelTimeOn={isTravelTimeOn} />
        </Column>
        <Column flex={1}>
          <SearchButton
            route={params}
            isTravelTimeOn={isTravelTimeOn}
            isSemanticSearchOn={isSemanticSearchOn}
          />
        </Column>
      </BottomButtonContainer>
    </Screen>
  );
}
