import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import type { ListingItem } from '@/features/listing/model';

import type { ContactKind } from './start-lead';
import { useCardLead } from './use-card-lead';

const LISTING_CARD_LEAD_CTA_TEST_ID = {
  callButton: 'listing-card-lead-cta-call-button',
  emailButton: 'listing-card-lead-cta-email-button',
} as const;

type Props = {
  listing: ListingItem;
  /** The bar sends no event itself: the list that holds the card counts the press. */
  onContactAgentPress: (kind: ContactKind) => void;
  testID?: string;
};

/** Call and Email at the foot of a card. */
export function LeadCTA({ listing, onContactAgentPress, testID }: Props) {
  const { call, isCalling, email, isEmailing } = useCardLead(listing, { onPress: onContactAgentPress });

  return (
    <View testID={testID} style={styles.bar}>
      {listing.agent.phone ? (
        <>
          <Button
            testID={LISTING_CARD_LEAD_CTA_TEST_ID.callButton}
            variant="unfilled"
            startIcon="call"
            accessibilityLabel="Call agent"
            accessibilityHint="Navigates to the phone app to call the agent for this listing"
            loading={isCalling}
            onPress={call}
            style={styles.button}
          >
            Call
          </Button>
          <View style={styles.divider} />
        </>
      ) : null}
      <Button
        testID={LISTING_CARD_LEAD_CTA_TEST_ID.emailButton}
        variant="unfilled"
        startIcon="mail"
        accessibilityLabel="Email agent"
        accessibilityHint="Navigates to the agent contact form for this listing"
        loading={isEmailing}
        onPress={email}
        style={styles.button}
      >
        Email
      </Button>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors }) => ({
  bar: {
    flexDirection: 'row',
    // In a grid the cards of a row are equally tall, and their bars line up.
    marginTop: 'auto',
    borderTopWidth: borderWidths[100],
    borderTopColor: colors.graphicDividerSubtle,
  },
  button: { flex: 1 },
  divider: { width: borderWidths[100], backgroundColor: colors.graphicDividerSubtle },
}));
