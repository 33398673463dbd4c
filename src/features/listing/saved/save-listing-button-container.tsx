import { memo } from 'react';

import type { Taxonomy } from '@/services/analytics';

import { useIsListingSaved } from './favourites-store';
import { SaveListingButton, type SaveListingButtonProps } from './save-listing-button';
import { toggleAfterLastPress, useIsToggling } from './toggle-save-listing';

type Props = Omit<SaveListingButtonProps, 'isSaved' | 'isToggling' | 'toggleSavedListing'> & {
  price?: number | null;
  analytics?: Taxonomy;
};

/** Finds out by itself whether the listing is saved, so that saving redraws no screen and no list. */
export const SaveListingButtonContainer = memo(function SaveListingButtonContainer({
  price,
  analytics = {},
  ...props
}: Props) {
  const { listingId } = props;
  const isSaved = useIsListingSaved(listingId);
  const isToggling = useIsToggling(listingId);

  const toggle = () =>
    toggleAfterLastPress({
      listingId,
      price,
      analytics,
      listingStatus: isSaved ? 'saved' : 'un-saved',
    });

  return (
    <SaveListingButton {...props} isSaved={isSaved} isToggling={isToggling} toggleSavedListing={toggle} />
  );
});
