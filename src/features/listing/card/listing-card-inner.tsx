import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { getBuyingSchemeLabels, getFilteredTags } from '@/features/listing/model';

import { CardPictures } from './card-pictures';
import { CardSummary } from './card-summary';
import { Highlights } from './components/highlights';
import { ListingAvailabilityDate } from './components/listing-availability-date';
import { ScarcityLabel } from './components/scarcity-label';
import { SemanticMatchIndicator } from './components/semantic-match-indicator';
import { Tags } from './components/tags';
import type { ListingCardInnerProps } from './types';

/** The bare card, for screens that decide themselves what a press does. */
export const ListingCardInner = memo(function ListingCardInner(props: ListingCardInnerProps) {
  const {
    listing,
    handlePressListing,
    width = '100%',
    size = 'large',
    border = true,
    showPremiumFeatures,
    showAvailabilityDate = true,
    showTags = true,
    showBuyingSchemes = true,
    showSemanticMatchIndicator,
    scarcityLabel,
    footer,
    style,
    testID,
  } = props;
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
      onPress={handlePressListing}
      style={[styles.card, border && styles.border, { width }, style]}
    >
      <CardPictures {...props} />
      <View style={styles.details}>
        <CardSummary
          listing={listing}
          size={size}
          schemeLabels={showsSchemes ? schemeLabels : []}
          handlePressListing={handlePressListing}
        />
        {isLarge && scarcityLabel && <ScarcityLabel variant={scarcityLabel} />}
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
    _web: { outline: 'none' },
  },
  border: { borderWidth: theme.borderWidths[100], borderColor: theme.colors.palette.neutral2 },
  details: {
    paddingHorizontal: theme.space.S400,
    paddingTop: theme.space.S300,
    paddingBottom: theme.space.S400,
  },
  section: { marginTop: theme.space.S400 },
  availability: { paddingHorizontal: theme.space.S400 },
}));
