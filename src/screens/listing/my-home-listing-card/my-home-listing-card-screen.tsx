import { StyleSheet } from 'react-native-unistyles';

import { StandaloneLink } from '@/design-system/link';
import { Container } from '@/design-system/screen';
import { PublicationStatus } from '@/graphql';
import type { SCREEN, ScreenProps } from '@/navigation';
import { trackEvent, useShownEvent } from '@/services/analytics';

import { ListingDescription } from '../listing-details/components/description';
import { ListingPage } from '../listing-details/components/listing-page';
import { ListingPhotos } from '../listing-details/components/listing-photos';
import { ListingPrimaryDetails } from '../listing-details/components/primary-details';
import { ListingUnavailable, MissingListing } from '../listing-details/components/states';
import type { ListingSectionProps } from '../listing-details/section-props';
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from '../listing-details/test-ids';
import { useListingDetails } from '../listing-details/use-listing-details';
import { IMAGE_CLICK_EVENT, IMAGE_SWIPE_EVENT, PAGE_VIEW_TAXONOMY } from './analytics';
import { SellerFooter } from './seller-footer';
import { useWaysOut } from './use-ways-out';

/** A listing near the owner's home, shortened for an owner who compares and doesn't buy. */
export function MyHomeListingCardScreen({ route }: ScreenProps<typeof SCREEN.MY_HOME_LISTING_CARD>) {
  const { listingId, featuredType } = route.params;
  const { listing, errorCode, loading, retry } = useListingDetails(listingId);

  useShownEvent({ eventName: 'Viewed Page', taxonomy: PAGE_VIEW_TAXONOMY });

  if (listing) return <ShortListing key={listing.listingId} listing={listing} featuredType={featuredType} />;
  return errorCode === 'EXPIRED' ? (
    <ListingUnavailable />
  ) : (
    <MissingListing loading={loading} onRetry={retry} />
  );
}

function ShortListing(props: ListingSectionProps) {
  const { listing } = props;
  const { viewFullListing, getValuation, emailAgent } = useWaysOut(props);
  const isExpired = listing.publicationStatus === PublicationStatus.Expired;

  return (
    <ListingPage
      listing={listing}
      hideActionButtons
      bottomBar={
        <SellerFooter onGetValuation={getValuation} onEmailAgent={isExpired ? undefined : emailAgent} />
      }
    >
      <ListingPhotos
        listing={listing}
        hideCTA
        onOpenGallery={() => trackEvent(IMAGE_CLICK_EVENT)}
        onSwipe={() => trackEvent(IMAGE_SWIPE_EVENT)}
      />
      <Container stretch={false} style={styles.column}>
        <ListingPrimaryDetails testID={TEST_ID.primaryDetails} listing={listing} />
        <ListingDescription
          testID={TEST_ID.description}
          features={listing.features}
          detailedDescription={listing.detailedDescription}
          displayFullText
        />
        {!isExpired && (
          <StandaloneLink
            fontFamily="bodySemiBold"
            align="center"
            onPress={viewFullListing}
            style={styles.link}
          >
            View full listing details
          </StandaloneLink>
        )}
      </Container>
    </ListingPage>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  column: { paddingHorizontal: space.S400 },
  link: { alignSelf: 'center', marginTop: space.S400, paddingVertical: space.S300 },
}));
