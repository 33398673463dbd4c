import { memo, useInsertionEffect, useMemo } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LAYOUT_ANIMATION_CONFIG } from '@/config';
import { FLOATING_BUTTONS_HEIGHT, FloatingButton, FloatingButtons } from '@/design-system/floating-buttons';
import { BackButton, Header } from '@/design-system/header';
import { Screen } from '@/design-system/screen';
import { space } from '@/design-system/tokens';
import { ListingCard } from '@/features/listing/card';
import { GridListing } from '@/features/listing/grid';
import type { ListingItem } from '@/features/listing/model';
import { openSavedSearchInLastOrder } from '@/features/search/saved';
import { navigateToHomeScreen, type SCREEN, type ScreenProps } from '@/navigation';

import { SearchFilterCard } from './components/search-filter-card';
import { ListEmptyComponent, NewListingsScreenSkeletonLoader } from './components/states';
import { useNewListings, useSearchOfAlert } from './use-new-listings';

const SAFE_AREA_EDGES = ['bottom', 'left', 'right'] as const;

// The grid's cells bring the other half of the page margin.
const CONTENT = { paddingHorizontal: space.S200, paddingBottom: FLOATING_BUTTONS_HEIGHT + space.S200 };

const getKey = ({ listingId }: ListingItem) => listingId;

const renderItem = ({ item, index }: { item: ListingItem; index: number }) => (
  <NewListingsItem item={item} index={index} />
);

export function NewListingsScreen({ route, navigation }: ScreenProps<typeof SCREEN.NEW_LISTINGS>) {
  const { listings, loading, error, reload } = useNewListings(route.params.listingIds);
  const search = useSearchOfAlert(route.params.alertId);

  // The two answers come in any order, and each moves what the other has drawn. Android has the new layout before any
  // other effect runs, and would animate the next one.
  useInsertionEffect(
    () => LayoutAnimation.configureNext(LAYOUT_ANIMATION_CONFIG),
    [loading, listings, search],
  );

  const goHome = () => navigateToHomeScreen(navigation);
  // After a sign-in this screen is the only one.
  const close = () => (navigation.canGoBack() ? navigation.goBack() : goHome());

  function renderContent() {
    if (loading) return <NewListingsScreenSkeletonLoader />;

    const card = search && <SearchFilterCard testID="search-filter-card" filters={search.filters} />;
    if (listings.length === 0) {
      return (
        <View style={styles.empty}>
          <View style={styles.inset}>{card}</View>
          <ListEmptyComponent error={error} action={{ defaultAction: close, errorAction: reload }} />
        </View>
      );
    }
    return (
      <GridListing
        data={listings}
        keyExtractor={getKey}
        renderItem={renderItem}
        ListHeaderComponent={card}
        contentContainerStyle={CONTENT}
      />
    );
  }

  return (
    <View style={styles.fill}>
      <Header title="New properties" RightActionComponent={<NewListingsHeaderRight onPress={goHome} />} />
      <Screen safeAreaEdges={SAFE_AREA_EDGES}>
        {renderContent()}
        {search && (
          <FloatingButtons>
            <FloatingButton
              testID="show-all-button"
              accessibilityLabel="Show all"
              accessibilityHint="Navigates to the search results screen"
              onPress={() => openSavedSearchInLastOrder(search)}
            >
              Show all
            </FloatingButton>
          </FloatingButtons>
        )}
      </Screen>
    </View>
  );
}

function NewListingsHeaderRight({ onPress }: { onPress: () => void }) {
  return (
    <BackButton
      testID="header-right-icon-button"
      icon="close"
      accessibilityLabel="Close"
      accessibilityHint="Navigates back to the home screen"
      onPress={onPress}
    />
  );
}

const NewListingsItem = memo(function NewListingsItem({ item, index }: { item: ListingItem; index: number }) {
  const analytics = useMemo(
    () => ({ screen: 'searchLanding', activity: 'listing_search_home', position: 'body', index }),
    [index],
  );
  return <ListingCard testID="listing-card" listing={item} index={index} analytics={analytics} />;
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  empty: { flex: 1, paddingBottom: FLOATING_BUTTONS_HEIGHT },
  inset: { paddingHorizontal: space.S200 },
});
