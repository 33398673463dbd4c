/*
 * Draws the house-prices landing as a search bar above one of two bodies: a search panel while
 * `field.isSearching` holds, otherwise the home content. Three hooks supply the state: one holds
 * the text and the search mode, one turns a choice into a map, and one loads the tracked
 * properties. Typing goes to `field.setText`, and the text then picks between suggestions and
 * location shortcuts. Submitted text, or a tap in the panel, goes to `places`, which opens the
 * map.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Screen } from '@/design-system/screen';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { SearchBar } from '@/features/search/bar';
import { CurrentLocationContainer } from '@/features/search/current-location';
import type { SCREEN, ScreenProps } from '@/navigation';
import { KeyboardAwareScrollView } from '@/platform/ui/keyboard';
import { useAnalytics } from '@/services/analytics';

import { SEARCH_PLACEHOLDER } from '../place-bar';
import { LANDING_TAXONOMY } from '../taxonomies';
import { AutoCompleteList } from './components/autocomplete-list';
import {
  HousePricesScreenSkeletonLoader,
  Invitation,
  TrackedPropertiesGrid,
} from './components/home-content';
import { RecentLocations } from './components/recent-locations';
import { HOUSE_PRICES_SCREEN_TEST_IDS as TEST_IDS } from './test-ids';
import { usePlaceSearch } from './use-place-search';
import { useSearchMode } from './use-search-mode';
import { useTrackedProperties } from './use-tracked-properties';

/**
 * These three constants live outside the component so that each render passes on the same object
 * instead of a new one.
 */
const SAFE_AREA_EDGES = ['top'] as const;
const PAGE_VIEW = { eventName: 'Viewed Page' as const, taxonomy: LANDING_TAXONOMY };
const MAGNIFIER = { start: { icon: 'search', accessibilityLabel: 'Search for a location' } } as const;

export function HousePricesScreen(props: ScreenProps<typeof SCREEN.HOUSE_PRICES_HOME>) {
  const field = useSearchMode(props);
  const places = usePlaceSearch();
  const tracked = useTrackedProperties();
  // Applies only when the route was opened with `isDeepLink`; missing params count as false, so
  // ordinary visits ask for no sign-in here.
  useSignInFirst({
    action: { type: 'navigate-to-tracked-properties' },
    when: props.route.params?.isDeepLink ?? false,
    closesTo: 'this-screen',
  });
  useAnalytics(PAGE_VIEW);

  function changeText(text: string) {
    // An answer still on its way belongs to the old text. Dropping it first keeps a late reply
    // from opening a map while the user is typing something else.
    places.dropLookUp();
    field.setText(text);
  }

  function submit(text: string) {
    // Submitting "York" starts a look-up and leaves the search panel open until the map covers it;
    // submitting an empty field leaves search mode instead.
    if (text) places.searchText(text);
    else field.endSearch();
  }

  function renderSearchPanel() {
    // With "always", a tap on a row reaches that row while the keyboard is up, rather than being
    // spent on closing the keyboard.
    return (
      <KeyboardAwareScrollView keyboardShouldPersistTaps="always">
        {field.text ? (
          <AutoCompleteList inputText={field.text} onPress={places.handleAutocompletionPress} />
        ) : (
          <>
            <CurrentLocationContainer onSelectCurrentLocation={places.handleLocationSet} />
            <RecentLocations onSelect={places.onSelectRecentPropertyLocation} />
          </>
        )}
      </KeyboardAwareScrollView>
    );
  }

  function renderHomeContent() {
    // The order matters: during the first load the list may be empty simply because nothing has
    // arrived, and testing its length first would show the invitation too early.
    if (tracked.isFirstLoad) return <HousePricesScreenSkeletonLoader />;
    if (tracked.items.length > 0) return <TrackedPropertiesGrid tracked={tracked} />;
    // Text can be present outside search mode, for instance when the route brings a `searchValue`
    // without `autoFocus`. The invitation to search is then left out.
    return field.text ? null : <Invitation onSearch={field.focusField} />;
  }

  // "Cancel" is not the bar's `actionButton`: that would mount the field anew, and report its focus twice.
  return (
    <Screen safeAreaEdges={SAFE_AREA_EDGES}>
      <View style={styles.bar}>
        <View style={styles.field}>
          <SearchBar
            mode="editable"
            testID={TEST_IDS.searchBar}
            placeholder={SEARCH_PLACEHOLDER}
            value={field.text}
            autoFocus={field.autoFocus}
            adornment={field.isSearching ? undefined : MAGNIFIER}
            onChangeText={changeText}
            onFocus={field.onSearchBarFocused}
            onSubmitEditing={submit}
          />
        </View>
        {field.isSearching && (
          <Button variant="unfilled" size="medium" onPress={field.handleCancelButtonNavigation}>
            Cancel
          </Button>
        )}
      </View>
      {field.isSearching ? renderSearchPanel() : renderHomeContent()}
    </Screen>
  );
}

/**
 * `flex: 1` gives the field all the width that "Cancel" leaves, so it shrinks when the button
 * appears and grows back when it goes.
 */
const styles = StyleSheet.create(({ space }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S200,
    paddingHorizontal: space.S400,
    paddingVertical: space.S200,
  },
  field: { flex: 1 },
}));
