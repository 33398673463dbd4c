import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { Button } from '@/design-system/button';
import { useSheetManager } from '@/design-system/sheet';
import { signInFirst } from '@/features/account/sign-in-first';
import { trackEvent, type Taxonomy } from '@/services/analytics';

import { hideListing } from './changes';
import { HIDDEN_LISTING_REASON_ACTION_SHEET_ID } from './hidden-listing-reason-action-sheet';

type Props = { listingId: string; analytics?: Taxonomy; style?: StyleProp<ViewStyle>; testID?: string };

export const HideListingButton = memo(function HideListingButtonInner({
  listingId,
  analytics,
  style,
  testID = 'toggle-hidden-listing-icon-button',
}: Props) {
  const { showSheet } = useSheetManager();

  function hide() {
    trackEvent({
      eventName: 'Hide Listing Search Results',
      eventAction: 'hide_listing',
      eventLabel: listingId,
      taxonomy: analytics,
    });
    return signInFirst({
      action: { type: 'hide-listing', listingId, analytics },
      run: () => hideListing(listingId),
      show: () =>
        showSheet(HIDDEN_LISTING_REASON_ACTION_SHEET_ID, {
          payload: { listingId, analyticsTaxonomy: analytics },
        }),
    });
  }

  return (
    <Button
      testID={testID}
      accessibilityLabel="Hide listing"
      icon="close"
      size="small"
      variant="unfilled"
      onPress={hide}
      style={style}
    />
  );
});
