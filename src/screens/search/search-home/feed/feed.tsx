import { useIsFocused } from '@react-navigation/native';
import { useEffect, type ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

import { DrawerList, DrawerScrollView } from '@/design-system/drawer';
import { LoadFailed } from '@/design-system/load-failed';
import { space } from '@/design-system/tokens';
import { useKeptPositionBelowNews, useReadPosition, type ReadPosition } from '@/features/listing/grid';
import { SCREEN, useSearchNavigation } from '@/navigation';
import { useIsTablet } from '@/platform/system/device';
import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { LoggedInFallback } from '../components/logged-in-fallback';
import { ListingUpdatesHeader } from './components/listing-updates-header';
import { ListingUpdatesSkeleton } from './components/listing-updates-skeleton';
import { SearchUpdateCard } from './components/search-update-card';
import { SmartTagPromptCard } from './components/smart-tag-prompt-card';
import type { FeedItem } from './feed-item';
import type { SavedSearches } from './sources/use-saved-searches';
import { useImpressions } from './use-impressions';
import { useLatestUpdates } from './use-latest-updates';

const PLACEHOLDERS = [0, 1, 2];

// Every cell has half a gap on each side.
const HALF_GAP = space.S500 / 2;
const SIDE_INSET = space.S400 - HALF_GAP;

const getKey = (item: FeedItem) => `${item.type}_${item.type === 'listing' ? item.listingId : item.tagKey}`;
const getKeys = (item: FeedItem) => [getKey(item)];
const getType = (item: FeedItem) => item.type;

function renderItem({ item }: { item: FeedItem }) {
  switch (item.type) {
    case 'listing':
      return (
        <View style={styles.cell}>
          <SearchUpdateCard listing={item} />
        </View>
      );
    case 'smart_tag_prompt':
      return (
        <View style={styles.cell}>
          <SmartTagPromptCard tagKey={item.tagKey} name={item.tagName} userId={item.userId} />
        </View>
      );
  }
}

type Props = {
  savedSearches: SavedSearches;
  /** The drawer's. */
  position: SharedValue<number>;
  /** The drawer is up. Once it is lowered, the feed starts from its top again. */
  isRaised: boolean;
  /** Room under the last row, for what floats over it. */
  bottomInset: number;
  onPressSearch: () => void;
};

export function Feed({ savedSearches, position, isRaised, bottomInset, onPressSearch }: Props) {
  const navigation = useSearchNavigation();
  const hasPreferences = useIsFlagOn(AmplitudeFlag.NEW_SEARCH_SCREEN_V3);
  const columns = useIsTablet() ? 2 : 1;
  const { width } = useWindowDimensions();
  const readPosition = useReadPosition();
  const { updates, loading, hasFailed, refetch } = useLatestUpdates(savedSearches);
  const impressions = useImpressions(updates, useIsFocused() && !loading);

  const openPreferences = () => navigation.navigate(SCREEN.SEARCH_PREFERENCES);
  const header = (
    <ListingUpdatesHeader
      animatedPosition={position}
      onPressFilter={hasPreferences ? openPreferences : undefined}
    />
  );
  const insets = { paddingHorizontal: SIDE_INSET, paddingBottom: bottomInset };

  return (
    <>
      {updates.length > 0 && (
        <Updates
          // Without an anchor, rows of another height would move the one being read.
          key={width}
          position={readPosition}
          isRaised={isRaised}
          data={updates}
          numColumns={columns}
          ListHeaderComponent={header}
          contentContainerStyle={insets}
          {...impressions}
        />
      )}
      {loading && (
        <View style={styles.placeholders}>
          {header}
          <View role="progressbar" aria-label="Loading updates" style={styles.grid}>
            {PLACEHOLDERS.map((id) => (
              <View key={id} style={styles.placeholder(columns)}>
                <ListingUpdatesSkeleton />
              </View>
            ))}
          </View>
        </View>
      )}
      {!loading && updates.length === 0 && (
        <DrawerScrollView contentContainerStyle={{ paddingBottom: bottomInset }}>
          {hasFailed ? (
            <LoadFailed message="We couldn’t load your updates." onRetry={refetch} />
          ) : (
            <LoggedInFallback onPressSearch={onPressSearch} />
          )}
        </DrawerScrollView>
      )}
    </>
  );
}

type UpdatesProps = Omit<ComponentProps<typeof DrawerList<FeedItem>>, 'data' | 'renderItem'> &
  Pick<Props, 'isRaised'> & { data: readonly FeedItem[]; position: ReadPosition };

function Updates({ position, isRaised, ...list }: UpdatesProps) {
  const keptPosition = useKeptPositionBelowNews(position, list.data, getKeys);
  const { ref } = keptPosition;

  useEffect(() => {
    if (!isRaised) ref.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isRaised, ref]);

  return (
    <DrawerList
      {...list}
      {...keptPosition}
      testID="search-feed"
      renderItem={renderItem}
      keyExtractor={getKey}
      getItemType={getType}
    />
  );
}

const styles = StyleSheet.create({
  cell: { flexGrow: 1, padding: HALF_GAP },
  placeholders: { flex: 1, overflow: 'hidden', paddingHorizontal: SIDE_INSET },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  placeholder: (columns: number) => ({ width: `${100 / columns}%`, padding: HALF_GAP }),
});
