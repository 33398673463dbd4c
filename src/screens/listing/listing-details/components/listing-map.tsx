import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Map } from '@/features/common/map';

import { getCoordinates } from '../listing-details';
import type { ListingSectionProps } from '../section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from '../test-ids';
import { LazyLoad } from '../viewport';

const MAP_HEIGHT = 240;

export function ListingMap({ listing }: ListingSectionProps) {
  const coordinates = getCoordinates(listing);
  if (!coordinates) return null;

  return (
    <View style={styles.place}>
      <LazyLoad name="map">
        <Map
          testID={TEST_ID.map}
          type="dynamic"
          liteMode
          scrollEnabled={false}
          zoomEnabled={false}
          title={listing.title ?? undefined}
          listingId={listing.listingId}
          coordinates={coordinates}
        />
      </LazyLoad>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  // Holds the map's place, so that nothing below jumps when it arrives.
  place: {
    minHeight: MAP_HEIGHT,
    marginVertical: theme.space.S200,
    backgroundColor: theme.colors.graphicBackgroundAccent,
  },
}));
