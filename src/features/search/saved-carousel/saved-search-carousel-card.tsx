import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { parseSavedSearchDescription } from '@/features/search/recent';
import { openKeptSearch } from '@/features/search/saved';
import { trackEvent } from '@/services/analytics';

import { MoreOptionsButton, SaveSuggestionButton } from './card-buttons';
import { ImageStack } from './image-stack';
import type { SearchWithSummary } from './search-summaries';

const CAROUSEL_CARD_TEST_ID = {
  CARD: 'saved-search-carousel-card',
  MEATBALL: 'saved-search-carousel-card-meatball',
  IMAGE_STACK: 'saved-search-carousel-card-image-stack',
} as const;

export type CardVariant = 'default' | 'translucent';

type Props = {
  search: SearchWithSummary;
  index: number;
  variant: CardVariant;
  /** Lays the card out for photos and a count, whether or not they have come. */
  withSummary: boolean;
};

function describeNews({ summary, hasStoredViewDate }: SearchWithSummary): string | undefined {
  if (!summary?.count) return undefined;
  if (!hasStoredViewDate) return 'New listings';
  return `${summary.count} new listing${summary.count === 1 ? '' : 's'}`;
}

function runSearch(search: SearchWithSummary) {
  trackEvent({
    eventName: 'Search',
    taxonomy: {
      screen: 'searchLanding',
      activity: 'listing_search_home',
      finding_method: search.kind === 'saved' ? 'saved_search' : 'suggested_recent_search',
    },
  });
  openKeptSearch(search);
}

/** A recent search stands here only as a suggestion, and offers to be saved. */
export const SavedSearchCarouselCard = memo(function SavedSearchCarouselCard(props: Props) {
  const { search, index, variant, withSummary } = props;
  const isSavePrompt = search.kind === 'recent';
  const isTranslucent = variant === 'translucent';
  const name = (isSavePrompt ? '' : search.name) || search.filters.geoSuggestion?.geoLabel || '';
  const photos = search.summary?.imageUrls ?? [];
  const news = describeNews(search);
  const summaryLines = isSavePrompt ? 3 : 2;
  const button = { search, name, isTranslucent };

  return (
    // The two buttons lie side by side in the tree: one must not hold the other.
    <View style={styles.frame}>
      <Pressable
        role="button"
        testID={CAROUSEL_CARD_TEST_ID.CARD}
        focusRing="inside"
        onPress={() => runSearch(search)}
        style={[styles.card, isTranslucent ? styles.translucent(withSummary) : styles.solid]}
      >
        {photos.length > 0 && <ImageStack urls={photos} testID={CAROUSEL_CARD_TEST_ID.IMAGE_STACK} />}
        <View style={styles.texts}>
          <Text
            fontGroup="fork"
            fontFamily="bodySemiBold"
            numberOfLines={1}
            style={[styles.name, isTranslucent && styles.contrast]}
          >
            {name}
          </Text>
          <Text
            fontGroup={withSummary ? 'knife' : 'fork'}
            numberOfLines={withSummary ? summaryLines : 1}
            style={isTranslucent ? styles.contrast : styles.quiet}
          >
            {parseSavedSearchDescription(search.filters)}
          </Text>
          {news && (
            <View style={styles.news}>
              <View style={styles.dot(isTranslucent)} />
              <Text
                fontGroup="spoon"
                fontFamily="bodySemiBold"
                numberOfLines={1}
                style={styles.newsText(isTranslucent)}
              >
                {news}
              </Text>
            </View>
          )}
        </View>
      </Pressable>
      {isSavePrompt ? (
        <SaveSuggestionButton {...button} />
      ) : (
        <MoreOptionsButton {...button} testID={`${CAROUSEL_CARD_TEST_ID.MEATBALL}-${index}`} />
      )}
    </View>
  );
});

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => {
  const success = (isTranslucent: boolean) =>
    isTranslucent ? colors.functionalSuccessContrast : colors.functionalSuccess;

  return {
    frame: { flexGrow: 1 },
    card: {
      flexGrow: 1,
      flexDirection: 'row',
      gap: space.S300,
      padding: space.S300,
      borderRadius: radii[400],
    },
    solid: {
      borderWidth: borderWidths[100],
      borderColor: colors.graphicDividerSubtle,
      backgroundColor: colors.cardDefaultBackgroundDefault,
    },
    translucent: (withSummary: boolean) => ({
      backgroundColor: withSummary
        ? colors.buttonTertiaryIconButtonContrastBackgroundActive
        : 'rgba(0, 0, 0, 0.2)',
    }),
    texts: { flex: 1, gap: space.S060 },
    name: { marginRight: space.S500 },
    contrast: { color: colors.textContrast },
    quiet: { color: colors.textBody2 },
    news: { flexDirection: 'row', alignItems: 'center', gap: space.S100 },
    dot: (isTranslucent: boolean) => ({
      width: sizes.XS400,
      height: sizes.XS400,
      borderRadius: radii.pill,
      backgroundColor: success(isTranslucent),
    }),
    newsText: (isTranslucent: boolean) => ({ color: success(isTranslucent) }),
  };
});
