import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { RadioList } from '@/design-system/radio-button';
import { useSheetManager } from '@/design-system/sheet';
import { GestureScrollView } from '@/platform/ui/gesture-root';
import { trackEvent, type Taxonomy } from '@/services/analytics';

import { getHideReason, setHideReason } from './changes';
import { HIDDEN_LISTING_REASON_OPTIONS, valueToLabelMap } from './reason-options';
import { useIsListingHidden } from './use-is-listing-hidden';

export const HIDDEN_LISTING_REASON_ACTION_SHEET_ID = 'hidden-listing-reason-action-sheet';

const HIDDEN_LISTING_REASON_ACTION_SHEET_TEST_IDS = {
  content: 'hidden-listing-reason-action-sheet-content',
  submit: 'hidden-listing-reason-action-sheet-submit',
} as const;

const OPTIONS = HIDDEN_LISTING_REASON_OPTIONS.map((option) => ({
  ...option,
  testID: `${option.value}-radio-button`,
}));

type Props = { listingId: string; analyticsTaxonomy?: Taxonomy; eventCategory?: string };

declare module '@/design-system/sheet' {
  interface SheetPayloads {
    [HIDDEN_LISTING_REASON_ACTION_SHEET_ID]: Props;
  }
}

function getInitialReason(listingId: string): string {
  const stored = getHideReason(listingId);
  return stored && valueToLabelMap.has(stored) ? stored : HIDDEN_LISTING_REASON_OPTIONS[0].value;
}

export function HiddenListingReasonActionSheetContent({
  listingId,
  analyticsTaxonomy,
  eventCategory,
}: Props) {
  const { hideSheet } = useSheetManager();
  const [reason, setReason] = useState(() => getInitialReason(listingId));
  const isHidden = useIsListingHidden(listingId);

  // The server may refuse the hide while the user reads the reasons.
  useEffect(() => {
    if (!isHidden) hideSheet();
  }, [isHidden, hideSheet]);

  const handleSubmitReason = () => {
    setHideReason(listingId, reason);
    trackEvent({
      eventName: 'Hide Listing Reason',
      eventAction: 'hide_listing_reason',
      ...(eventCategory && { eventCategory }),
      eventLabel: reason,
      taxonomy: analyticsTaxonomy,
    });
    hideSheet();
  };

  return (
    <View testID={HIDDEN_LISTING_REASON_ACTION_SHEET_TEST_IDS.content} style={styles.content}>
      <GestureScrollView>
        <RadioList question="Select reason" options={OPTIONS} value={reason} onSelect={setReason} />
      </GestureScrollView>
      <Button testID={HIDDEN_LISTING_REASON_ACTION_SHEET_TEST_IDS.submit} onPress={handleSubmitReason}>
        Submit
      </Button>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  content: {
    flexShrink: 1,
    gap: theme.space.S400,
    paddingHorizontal: theme.space.S400,
    paddingTop: theme.space.S200,
  },
}));
