import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Pressable } from '@/design-system/pressable';
import { RecyclingList } from '@/design-system/recycling-list';
import { Skeleton } from '@/design-system/skeleton';
import { getFontScale, Text } from '@/design-system/text';
import { space } from '@/design-system/tokens';
import { ListingCard } from '@/features/listing/card';
import type { ListingItem } from '@/features/listing/model';

const CARD_WIDTH = 271;
/** The photo, and the longest details at the size that the user's font setting gives them. */
const CARD_HEIGHT = 180 + 220 * Math.max(getFontScale(), 1);

// The list takes plain styles only.
const CONTENT = { paddingLeft: space.S400 };

const getKey = ({ listingId }: ListingItem) => listingId;

type Props = {
  /** Empty while they load: the row has its full height from the start, so that they push nothing down. */
  homes: readonly ListingItem[];
  onPressCard: () => void;
  onSeeAll: () => void;
};

export function Carousel({ homes, onPressCard, onSeeAll }: Props) {
  const renderItem = useCallback(
    ({ item, index }: { item: ListingItem; index: number }) => (
      <NewListingItem item={item} index={index} onPress={onPressCard} />
    ),
    [onPressCard],
  );

  return (
    <>
      <View style={styles.header}>
        <Text role="heading" fontGroup="mug" fontFamily="bodySemiBold" style={styles.title}>
          Nearest new-build homes
        </Text>
        <Pressable
          role="button"
          aria-label="See all new-build homes"
          onPress={onSeeAll}
          style={styles.seeAll}
        >
          <Text fontGroup="fork" fontFamily="bodySemiBold">
            See all
          </Text>
          <Icon name="chevronRight" size={16} />
        </Pressable>
      </View>
      <View style={styles.strip}>
        {homes.length > 0 ? (
          <RecyclingList
            testID="new-homes-listing-carousel"
            horizontal
            showsHorizontalScrollIndicator={false}
            data={homes}
            keyExtractor={getKey}
            renderItem={renderItem}
            contentContainerStyle={CONTENT}
          />
        ) : (
          <View role="progressbar" aria-label="Loading new-build homes" style={styles.waiting}>
            <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} style={styles.skeleton} />
            <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} style={styles.skeleton} />
          </View>
        )}
      </View>
    </>
  );
}

type ItemProps = { item: ListingItem; index: number; onPress: () => void };

const NewListingItem = memo(function NewListingItem({ item, index, onPress }: ItemProps) {
  return (
    <ListingCard
      listing={item}
      testID={`New Listing: ${item.listingId}`}
      form="new-home"
      width={CARD_WIDTH}
      index={index}
      analytics={{ screen: 'searchLanding', activity: 'listing_search_home', position: 'body', index }}
      onPress={onPress}
      style={styles.card}
    />
  );
});

const styles = StyleSheet.create(({ radii }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: space.S200, marginBottom: space.S200 },
  title: { flex: 1 },
  seeAll: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.S100 },
  // Reaches past the insets of the results, to the edges of the screen.
  strip: { height: CARD_HEIGHT, marginHorizontal: -space.S400, overflow: 'hidden' },
  waiting: { flexDirection: 'row', gap: space.S400, paddingLeft: space.S400 },
  skeleton: { borderRadius: radii[500] },
  card: { height: CARD_HEIGHT, marginRight: space.S400 },
}));
