import { useRef } from 'react';
import { FlatList, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { space } from '@/design-system/tokens';
import { MAX_CARD_WIDTH } from '@/features/listing/mini-card';
import type { ListingItem } from '@/features/listing/model';
import type { Taxonomy } from '@/services/analytics';

import { trackMapEvent } from '../map-analytics';
import { PropertyMiniCard } from './property-mini-card';

// The list takes plain styles only.
const ROW = { alignSelf: 'center', maxWidth: '100%' } as const;
// Leaves room for the cards' shadows.
const CONTENT = {
  paddingHorizontal: space.S200,
  paddingVertical: space.S100,
} as const;

type Props = { group: readonly ListingItem[]; analytics: Taxonomy };

/** The cards of the homes on one spot. Each is narrower than the screen, so that the next one peeps in. */
export function CarouselPropertyMiniCards({ group, analytics }: Props) {
  const cellWidth = Math.min(MAX_CARD_WIDTH, useWindowDimensions().width) - space.L200;
  const hasScrolled = useRef(false);

  function reportFirstScroll() {
    if (!hasScrolled.current) trackMapEvent('carouselScroll', analytics, group);
    hasScrolled.current = true;
  }

  return (
    <FlatList
      // Another spot's row starts at its first card.
      key={group[0]?.listingId}
      testID="map-markers-container"
      horizontal
      data={group}
      keyExtractor={({ listingId }) => listingId}
      renderItem={({ item, index }) => (
        <View style={[styles.cell, { width: cellWidth }]}>
          <PropertyMiniCard listing={item} index={index} analytics={analytics} isCarousel />
        </View>
      )}
      initialNumToRender={4}
      snapToInterval={cellWidth}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={ROW}
      contentContainerStyle={CONTENT}
      onScroll={reportFirstScroll}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  cell: { flexGrow: 1, paddingHorizontal: theme.space.S200 },
}));
