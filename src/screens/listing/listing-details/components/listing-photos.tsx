import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

import { Carousel } from '@/design-system/carousel';
import { mediaToUri } from '@/features/listing';
import { SCREEN, useAppNavigation } from '@/navigation';

import type { ListingSectionProps } from '../section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from '../test-ids';

export function ListingPhotos({ listing }: ListingSectionProps) {
  const navigation = useAppNavigation();
  const { width, scale } = useWindowDimensions();
  const { propertyImage } = listing;
  const uris = useMemo(() => mediaToUri(propertyImage, { width, scale }), [propertyImage, width, scale]);

  return (
    <Carousel
      testID={TEST_ID.imageGallery}
      uris={uris}
      onPress={() => navigation.navigate(SCREEN.LISTING_DETAILS_GALLERY, { listingDetails: listing })}
    />
  );
}
