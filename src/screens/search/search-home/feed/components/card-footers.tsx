import { useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button, type ButtonProps } from '@/design-system/button';
import { useSheetManager } from '@/design-system/sheet';
import { useTheme } from '@/design-system/theme';
import { signInFirst } from '@/features/account/sign-in-first';
import { HIDDEN_LISTING_REASON_ACTION_SHEET_ID, hideListing } from '@/features/listing/hidden';
import { useCardLead } from '@/features/listing/lead-buttons';
import { handleToggleSaveListing, useIsListingSaved, useIsToggling } from '@/features/listing/saved';
import { trackEvent } from '@/services/analytics';

import { FEED_EVENT_CATEGORY as eventCategory, getCardTaxonomy, trackFeedContact } from '../feed-analytics';
import type { FeedListing } from '../feed-item';

const BURST_MS = 500;

type Props = { listing: FeedListing };

export function HideAndSaveActions({ listing: { listingId, pricing, attribution } }: Props) {
  const { showSheet } = useSheetManager();
  const isSaved = useIsListingSaved(listingId);
  const isToggling = useIsToggling(listingId);
  const lastPressAt = useRef(-Infinity);
  const taxonomy = getCardTaxonomy(attribution.sourceType);

  function hide() {
    trackEvent({
      eventName: 'Hide Listing Search Results',
      eventAction: 'hide_listing',
      eventCategory,
      eventLabel: listingId,
      taxonomy,
    });
    return signInFirst({
      action: { type: 'hide-listing', listingId, analytics: taxonomy },
      run: () => hideListing(listingId),
      show: () =>
        showSheet(HIDDEN_LISTING_REASON_ACTION_SHEET_ID, {
          payload: { listingId, analyticsTaxonomy: taxonomy, eventCategory },
        }),
    });
  }

  function toggleSaved() {
    const isInBurst = performance.now() - lastPressAt.current < BURST_MS;
    lastPressAt.current = performance.now();
    if (isInBurst) return;

    void handleToggleSaveListing({
      listingId,
      listingStatus: isSaved ? 'saved' : 'un-saved',
      price: pricing.value,
      analytics: taxonomy,
      eventCategory,
    });
  }

  return (
    <Footer>
      <Action startIcon="visibilityHidden" onPress={hide}>
        Hide
      </Action>
      <View style={styles.divider} />
      <Action startIcon={isSaved ? 'saved' : 'save'} loading={isToggling} onPress={toggleSaved}>
        {isSaved ? 'Saved' : 'Save property'}
      </Action>
    </Footer>
  );
}

export function ContactFooterActions({ listing }: Props) {
  const { brandPrimary } = useTheme().colors;
  const { call, isCalling, email, isEmailing } = useCardLead(listing, {
    onPress: (kind) => trackFeedContact(kind === 'call' ? 'Click Call Agent' : 'Click Email Agent', listing),
    taxonomy: { activity: 'contact_agent' },
    showsFailure: false,
  });

  return (
    <Footer>
      <Action
        startIcon="mail"
        accessibilityLabel="Email agent"
        accessibilityHint="Navigates to the agent contact form for this listing"
        loading={isEmailing}
        onPress={email}
      >
        Email
      </Action>
      {listing.agent.phone ? (
        <>
          <View style={styles.divider} />
          <Action
            startIcon="call"
            iconColor={brandPrimary}
            fontColor={brandPrimary}
            accessibilityHint="Navigates to the phone app to call the agent for this listing"
            loading={isCalling}
            onPress={call}
          >
            Call agent
          </Action>
        </>
      ) : null}
    </Footer>
  );
}

function Footer({ children }: { children: ReactNode }) {
  return <View style={styles.footer}>{children}</View>;
}

function Action(props: ButtonProps) {
  return <Button {...props} variant="unfilled" size="small" focusRing="inside" style={styles.action} />;
}

const styles = StyleSheet.create(({ borderWidths, colors, sizes }) => ({
  footer: {
    flexDirection: 'row',
    borderTopWidth: borderWidths[100],
    borderTopColor: colors.graphicDividerSubtle,
  },
  action: { flex: 1, minHeight: sizes.buttonHeightDefault },
  divider: { width: borderWidths[100], backgroundColor: colors.graphicDividerSubtle },
}));
