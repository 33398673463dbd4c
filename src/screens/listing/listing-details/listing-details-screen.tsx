import { Fragment } from 'react';

import { ListingLeadCTA } from '@/features/listing/lead-buttons';
import { PublicationStatus } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';

import { ListingPage } from './components/listing-page';
import { ListingSections } from './components/listing-sections';
import { PageViewReport } from './components/page-view-report';
import { ListingUnavailable, MissingListing } from './components/states';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from './test-ids';
import { useListingDetails } from './use-listing-details';

export function ListingDetailsScreen({ route }: ScreenProps<typeof SCREEN.LISTING_DETAILS>) {
  const { listingId, featuredType, semanticScore } = route.params;
  const { listing, loading, retry } = useListingDetails(listingId);

  if (!listing) return <MissingListing loading={loading} onRetry={retry} />;

  const sectionProps = { listing, featuredType, semanticScore };

  // A link can give this route another listing, which must start at its top and count as a new visit.
  return (
    <Fragment key={listing.listingId}>
      <PageViewReport {...sectionProps} />
      {listing.publicationStatus === PublicationStatus.Expired ? (
        <ListingUnavailable />
      ) : (
        <ListingPage
          listing={listing}
          bottomBar={<ListingLeadCTA {...sectionProps} testID={TEST_ID.leadCTAs} onRetry={retry} />}
        >
          <ListingSections {...sectionProps} />
        </ListingPage>
      )}
    </Fragment>
  );
}
