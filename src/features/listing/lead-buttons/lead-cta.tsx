import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button, ButtonVariants } from '@/design-system/button';
import { saveContactedListing, type ListingItem } from '@/features/listing/model';
import { useLatest, useSingleRun } from '@/utils/hooks';

import { useAgentNumber } from './use-agent-number';
import { useEmailAgent } from './use-email-agent';

const LISTING_CARD_LEAD_CTA_TEST_ID = {
  callButton: 'listing-card-lead-cta-call-button',
  emailButton: 'listing-card-lead-cta-email-button',
} as const;

export type ContactKind = 'call' | 'email';

type Props = {
  listing: ListingItem;
  /** The bar sends no event itself: the list that holds the card counts the press. */
  onContactAgentPress: (kind: ContactKind) => void;
  testID?: string;
};

/** Call and Email at the foot of a card. */
export function LeadCTA({ listing, onContactAgentPress, testID }: Props) {
  const { listingId, agent, featuredType } = listing;
  const { callAgent, status } = useAgentNumber();
  const { emailAgent, loading } = useEmailAgent();

  // The list recycles this bar for other homes, which must not inherit its spinner.
  const [pressedId, setPressedId] = useState<string>();
  const wasPressed = pressedId === listingId;

  const latestCall = useLatest(() => {
    setPressedId(listingId);
    saveContactedListing(listingId);
    onContactAgentPress('call');
    void callAgent({
      defaultNumber: agent.phone,
      listingId: Number(listingId),
      branchId: Number(agent.branchId),
      ecommerceVariant: featuredType,
    });
  });
  // Like `email` the same for every listing, so that neither button is drawn again when its card is recycled.
  const call = useCallback(() => latestCall.current(), [latestCall]);

  const email = useSingleRun(() => {
    setPressedId(listingId);
    onContactAgentPress('email');
    return emailAgent(listing);
  });

  return (
    <View testID={testID} style={styles.bar}>
      {agent.phone ? (
        <>
          <Button
            testID={LISTING_CARD_LEAD_CTA_TEST_ID.callButton}
            variant={ButtonVariants.UNFILLED}
            startIcon="call"
            accessibilityLabel="Call agent"
            accessibilityHint="Navigates to the phone app to call the agent for this listing"
            loading={wasPressed && status === 'in-progress'}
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
        variant={ButtonVariants.UNFILLED}
        startIcon="mail"
        accessibilityLabel="Email agent"
        accessibilityHint="Navigates to the agent contact form for this listing"
        loading={wasPressed && loading}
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
