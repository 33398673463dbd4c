import { memo, useCallback } from 'react';

import { HiddenListingCard, useIsListingHidden } from '@/features/listing/hidden';
import { navigate, SCREEN } from '@/navigation';

import { CARD_FORMS } from './card-forms';
import { ListingCardInner } from './listing-card-inner';
import type { ListingCardProps } from './types';

/** The card that opens its listing, and gives way to a short note once the user has hidden it. */
export const ListingCardContainer = memo(function ListingCardContainer({
  onPress,
  listingScreenType = 'ldp',
  ...props
}: ListingCardProps) {
  const { listing, analytics, form = 'standard' } = props;
  const { listingId, isExpired, featuredType } = listing;
  const semanticScore = listing.semanticKeywordsMatch?.score;
  const isHidden = useIsListingHidden(listingId);

  const openListing = useCallback(() => {
    if (listingScreenType === 'my-home') {
      onPress?.();
      navigate(SCREEN.MY_HOME_LISTING_CARD, { listingId });
    } else if (!isExpired) {
      onPress?.();
      navigate(SCREEN.LISTING_DETAILS, {
        listingId,
        ...(featuredType && { featuredType }),
        ...(semanticScore !== undefined && { semanticScore }),
      });
    }
  }, [featuredType, isExpired, listingId, listingScreenType, onPress, semanticScore]);

  if (CARD_FORMS[form].isHideListingEnabled && isHidden) {
    return <HiddenListingCard listingId={listingId} analytics={analytics} />;
  }

  return <ListingCardInner {...props} handlePressListing={openListing} />;
});
