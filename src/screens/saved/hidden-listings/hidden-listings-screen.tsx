import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { usePaging } from '@/design-system/paging';
import { Screen } from '@/design-system/screen';
import { space } from '@/design-system/tokens';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { GridListing } from '@/features/listing/grid';
import { openInTabs, SCREEN } from '@/navigation';

import { HiddenListingUpdateContainer } from './components/hidden-listing-update-container';
import {
  HIDDEN_LISTINGS_PAGE_SIZE as PAGE_SIZE,
  HIDDEN_LISTINGS_TEST_ID as TEST_ID,
  HIDDEN_LISTINGS_TEXT as TEXT,
} from './constants';
import { useHiddenListingIds } from './use-hidden-listing-ids';

const SAFE_AREA_EDGES = ['bottom', 'left', 'right'] as const;

// The grid's cells bring the other half of the page margin.
const CONTENT = { padding: space.S200 };

const getKey = (id: string) => id;

export function HiddenListingsScreen() {
  useSignInFirst();
  const { listingIds, status, reload, setHidden, noteGone } = useHiddenListingIds();
  const [visibleCount, setVisibleCount] = useState(PAGE_SIZE);

  // The ids are all at hand, but each row asks for its listing.
  const paging = usePaging({
    held: visibleCount,
    loading: false,
    hasNextPage: visibleCount < listingIds.length,
    loadNextPage: async () => setVisibleCount(visibleCount + PAGE_SIZE),
  });

  const renderItem = useCallback(
    ({ item }: { item: string }) => (
      <HiddenListingUpdateContainer id={item} setHidden={setHidden} noteGone={noteGone} />
    ),
    [setHidden, noteGone],
  );

  function renderContent() {
    if (listingIds.length > 0) {
      return (
        <GridListing
          {...paging}
          testID={TEST_ID.list}
          data={listingIds.slice(0, visibleCount)}
          keyExtractor={getKey}
          renderItem={renderItem}
          contentContainerStyle={CONTENT}
        />
      );
    }
    if (status === 'loading') {
      return (
        <View style={styles.centre}>
          <LoadingSpinner testID={TEST_ID.loading} size="large" />
        </View>
      );
    }
    if (status === 'failed') {
      return (
        <EmptyState
          hero="Something went wrong"
          body="Your hidden listings can't be loaded at the moment."
          cta={{ text: 'Try again', action: reload }}
        />
      );
    }
    return (
      <EmptyState
        testID={TEST_ID.empty}
        heroImage="successIllustration"
        hero={TEXT.emptyStateHeadline}
        body={TEXT.emptyStateBody}
        cta={{
          text: TEXT.emptyStateCta,
          startIcon: 'search',
          action: () => openInTabs(SCREEN.SEARCH_LOCATIONS),
        }}
      />
    );
  }

  return (
    <Screen testID={TEST_ID.screen} safeAreaEdges={SAFE_AREA_EDGES}>
      {renderContent()}
    </Screen>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1, justifyContent: 'center' } });
