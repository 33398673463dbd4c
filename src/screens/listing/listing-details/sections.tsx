import type { ComponentType } from 'react';

import { ListingDescription } from './components/description';
import { ListingGalleryButtons } from './components/gallery-buttons';
import { ListingMap } from './components/listing-map';
import { ListingPhotos } from './components/listing-photos';
import { ListingSaveButton } from './components/listing-save-button';
import { PropertyNearestStation } from './components/nearest-station';
import { ListingPrimaryDetails } from './components/primary-details';
import { StaticWidgetsContainer } from './components/static-widgets';
import type { ListingSectionProps } from './section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from './test-ids';

export type PageSection = {
  name: string;
  /** Brings its own vertical spacing, and draws nothing for a listing that gives it nothing to say. */
  Content: ComponentType<ListingSectionProps>;
  /** Runs from edge to edge; the others stand in the page's column. */
  isFullWidth?: boolean;
  /** Is part of the page's first frame; the others follow straight after it. */
  isAboveFold?: boolean;
};

/** The listing page from top to bottom. A new section is one more row. */
export const LISTING_SECTIONS: readonly PageSection[] = [
  { name: 'photos', Content: ListingPhotos, isFullWidth: true, isAboveFold: true },
  { name: 'galleryButtons', Content: ListingGalleryButtons, isFullWidth: true, isAboveFold: true },
  {
    name: 'primaryDetails',
    Content: ({ listing }) => <ListingPrimaryDetails testID={TEST_ID.primaryDetails} listing={listing} />,
    isAboveFold: true,
  },
  {
    name: 'description',
    Content: ({ listing: { features, detailedDescription } }) => (
      <ListingDescription
        testID={TEST_ID.description}
        features={features}
        detailedDescription={detailedDescription}
      />
    ),
    isAboveFold: true,
  },
  { name: 'map', Content: ListingMap, isFullWidth: true },
  {
    name: 'nearestStation',
    Content: ({ listing }) => (
      <PropertyNearestStation testID={TEST_ID.nearestStation} pointsOfInterest={listing.pointsOfInterest} />
    ),
  },
  { name: 'saveButton', Content: ListingSaveButton },
  {
    name: 'partnerWidgets',
    Content: ({ listing: { staticWidgets, section } }) => (
      <StaticWidgetsContainer staticWidgets={staticWidgets} section={section} screen="listing_details" />
    ),
  },
];
