import type { ComponentType } from 'react';
import { View } from 'react-native';

import { space } from '@/design-system/tokens';
import { ExperianAd, useExperianAdDisplay } from '@/features/common/ads';
import { PropertyNearestStation } from '@/features/listing/nearest-station';

import { ListingAddedInfo } from './components/added-info';
import { ListingAgentClient, ListingAgentSummary } from './components/agent';
import { AvailableSavings, getOfferedSavings } from './components/available-savings';
import { ListingDescription } from './components/description';
import { ListingGalleryButtons } from './components/gallery-buttons';
import { isPriceShown, ListingCalculator } from './components/listing-calculator';
import { ListingMap } from './components/listing-map';
import { ListingPhotos } from './components/listing-photos';
import { ListingSaveButton } from './components/listing-save-button';
import { NearestCharger } from './components/nearest-charger';
import { ListingPrimaryDetails } from './components/primary-details';
import { StaticWidgetsContainer } from './components/static-widgets';
import { ListingTimelineContainer } from './components/timeline';
import type { ListingSectionProps } from './section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from './test-ids';
import { LazyLoad, useAnchors } from './viewport';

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
  { name: 'primaryDetails', Content: PrimaryDetails, isAboveFold: true },
  { name: 'availableSavings', Content: Savings, isAboveFold: true },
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
  { name: 'nearestCharger', Content: NearestCharger },
  {
    name: 'nearestStation',
    Content: ({ listing }) => (
      <PropertyNearestStation testID={TEST_ID.nearestStation} pointsOfInterest={listing.pointsOfInterest} />
    ),
  },
  { name: 'saveButton', Content: ListingSaveButton },
  { name: 'mortgageCalculator', Content: ListingCalculator },
  {
    name: 'partnerWidgets',
    Content: ({ listing: { staticWidgets, section } }) => (
      <StaticWidgetsContainer staticWidgets={staticWidgets} section={section} screen="listing_details" />
    ),
  },
  { name: 'partnerAd', Content: PartnerAd },
  { name: 'timeline', Content: ListingTimelineContainer },
  {
    name: 'moreInformation',
    Content: ({ listing }) => <ListingAddedInfo testID={TEST_ID.moreInformation} listing={listing} />,
  },
  { name: 'agentSummary', Content: AgentSummary },
  { name: 'agentListings', Content: AgentListings, isFullWidth: true },
];

function PrimaryDetails({ listing }: ListingSectionProps) {
  const { availableSavings, mortgageCalculator, scrollTo } = useAnchors();

  return (
    <ListingPrimaryDetails
      testID={TEST_ID.primaryDetails}
      listing={listing}
      availableSavings={{
        shouldDisplay: getOfferedSavings(listing) !== null,
        onPress: () => scrollTo(availableSavings),
      }}
      borrowLink={{ shouldDisplay: isPriceShown(listing), onPress: () => scrollTo(mortgageCalculator) }}
    />
  );
}

function Savings({ listing }: ListingSectionProps) {
  const { availableSavings } = useAnchors();
  const savings = getOfferedSavings(listing);
  return (
    savings && <AvailableSavings ref={availableSavings} testID={TEST_ID.availableSavings} {...savings} />
  );
}

function PartnerAd({ listing }: ListingSectionProps) {
  const { id } = useExperianAdDisplay(listing.section);
  return <ExperianAd adUnitId={id} style={{ marginVertical: space.S400 }} />;
}

function AgentSummary({ listing: { branchV2 } }: ListingSectionProps) {
  if (branchV2?.branchId == null) return null;
  return (
    <ListingAgentSummary testID={TEST_ID.listingAgentInformation} branchId={String(branchV2.branchId)} />
  );
}

function AgentListings({ listing: { branchV2, listingId } }: ListingSectionProps) {
  if (branchV2?.branchId == null) return null;

  return (
    <View style={{ marginTop: space.S500 }}>
      <LazyLoad name="agent listings">
        <ListingAgentClient listingId={listingId} />
      </LazyLoad>
    </View>
  );
}
