import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { LeadCTA } from '@/features/listing/lead-buttons';
import { getBuyingSchemeLabels, getFilteredTags } from '@/features/listing/model';

import { CARD_FORMS } from './card-forms';
import { CardPictures } from './card-pictures';
import { CardSummary } from './card-summary';
import { Highlights } from './components/highlights';
import { ListingAvailabilityDate } from './components/listing-availability-date';
import { SemanticMatchIndicator } from './components/semantic-match-indicator';
import { Tags } from './components/tags';
import { LISTING_CARD_TEST_ID } from './test-ids';
import type { ListingCardInnerProps } from './types';

const PRESS_DELAY_MS = 80;

/** The bare card, for screens that decide themselves what a press does. */
export const ListingCardInner = memo(function ListingCardInner(props: ListingCardInnerProps) {
  const {
    listing,
    handlePressListing,
    width = '100%',
    form = 'standard',
    showSemanticMatchIndicator,
    onContactAgentPress,
    footer,
    style,
    testID,
  } = props;
  const { size, border, showPremiumFeatures, showAvailabilityDate, showTags, showBuyingSchemes } =
    CARD_FORMS[form];
  const isLarge = size === 'large';

  // The schemes leave the tags even where they get no row of their own.
  const schemeLabels = getBuyingSchemeLabels(listing.tags);
  const tags = getFilteredTags(listing.tags, schemeLabels);
  const showsSchemes = showBuyingSchemes && isLarge && listing.agent.isDeveloper;
  const matchType = showSemanticMatchIndicator ? listing.semanticKeywordsMatch?.matchQuality : undefined;

  return (
    // All of it takes a press, but it is no control itself: the buttons inside must not lie in another button.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={testID}
      // A finger that comes down to scroll must not make the card flash.
      unstable_pressDelay={PRESS_DELAY_MS}
      onPress={handlePressListing}
      style={[
        styles.card,
        width === '100%' && styles.asHighAsItsRow,
        border && styles.border,
        { width },
        style,
      ]}
    >
      <CardPictures {...props} />
      <View style={styles.details}>
        <CardSummary
          listing={listing}
          size={size}
          schemeLabels={showsSchemes ? schemeLabels : []}
          handlePressListing={handlePressListing}
        />
        {(showTags || matchType) && (
          <Tags
            section="listings"
            tags={tags}
            trailing={matchType && <SemanticMatchIndicator matchType={matchType} />}
            containerStyle={styles.section}
          />
        )}
        {showPremiumFeatures && listing.isPremium && listing.highlights && (
          <Highlights highlights={listing.highlights} style={styles.section} />
        )}
      </View>
      {showAvailabilityDate && (
        <ListingAvailabilityDate formattedDate={listing.availableFrom} style={styles.availability} />
      )}
      {isLarge && onContactAgentPress && (
        <LeadCTA
          testID={LISTING_CARD_TEST_ID.leadCTA}
          listing={listing}
          onContactAgentPress={onContactAgentPress}
        />
      )}
      {footer}
    </Pressable>
  );
});

const styles = StyleSheet.create((theme) => ({
  card: {
    overflow: 'hidden',
    borderRadius: theme.radii[500],
    backgroundColor: theme.colors.cardDefaultBackgroundDefault,
    // Keeps the card's shape where a missing picture has the colour of the ground.
    boxShadow: `0 0 3px ${theme.colors.palette.purpleDarkA4}`,
  },
  asHighAsItsRow: { flexGrow: 1 },
  border: { borderWidth: theme.borderWidths[100], borderColor: theme.colors.palette.neutral2 },
  details: {
    flexGrow: 1,
    paddingHorizontal: theme.space.S400,
    paddingTop: theme.space.S300,
    paddingBottom: theme.space.S400,
  },
  section: { marginTop: theme.space.S400 },
  availability: { paddingHorizontal: theme.space.S400 },
}));
