import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { AuthenticationType } from '@/config';
import { Button } from '@/design-system/button';
import { useSheetManager } from '@/design-system/sheet';
import { navigate, SCREEN } from '@/navigation';
import { trackEvent, type Taxonomy } from '@/services/analytics';
import { isSignedIn } from '@/services/current-user';

import { hideListing } from './changes';
import { HIDDEN_LISTING_REASON_ACTION_SHEET_ID } from './hidden-listing-reason-action-sheet';

export const HIDE_LISTING_BUTTON_TEST_ID = { button: 'toggle-hidden-listing-icon-button' } as const;

type Props = { listingId: string; analytics?: Taxonomy; style?: StyleProp<ViewStyle>; testID?: string };

export const HideListingButton = memo(function HideListingButtonInner({
  listingId,
  analytics,
  style,
  testID = HIDE_LISTING_BUTTON_TEST_ID.button,
}: Props) {
  const { showSheet } = useSheetManager();

  const handleHideListing = () => {
    trackEvent({
      eventName: 'Hide Listing Search Results',
      eventAction: 'hide_listing',
      eventLabel: listingId,
      taxonomy: analytics,
    });

    if (isSignedIn()) {
      hideListing(listingId);
      showSheet(HIDDEN_LISTING_REASON_ACTION_SHEET_ID, {
        payload: { listingId, analyticsTaxonomy: analytics },
      });
    } else {
      navigate(SCREEN.AUTHENTICATION, {
        authenticationType: AuthenticationType.SIGN_IN,
        action: { type: 'hide-listing', listingId, analytics },
      });
    }
  };

  return (
    <Button
      testID={testID}
      accessibilityLabel="Hide listing"
      icon="close"
      size="small"
      variant="unfilled"
      onPress={handleHideListing}
      style={[styles.button, style]}
    />
  );
});

const styles = StyleSheet.create((theme) => ({
  button: { borderRadius: theme.space.S100, backgroundColor: theme.colors.graphicBackgroundDefault },
}));
