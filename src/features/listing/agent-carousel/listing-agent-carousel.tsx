import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { ScrollRow } from '@/design-system/scroll-row';
import { Text } from '@/design-system/text';

import { AgentListingCardContainer, type AgentCarouselListing } from './agent-listing-card-container';

type Props = {
  /** What the agent has on the market, such as "12 properties". */
  title?: string | null;
  /** A short list: all of its cards are drawn at once. */
  listings: readonly AgentCarouselListing[];
};

/** Brings its own side margins, so that the cards scroll out to the edges. */
export function ListingAgentCarousel({ title, listings }: Props) {
  return (
    <View>
      {title ? (
        <Text style={styles.title}>
          There are <Text fontFamily="bodySemiBold">{title}</Text> currently listed by this agent
        </Text>
      ) : null}
      <ScrollRow testID="listing-agent-carousel" contentContainerStyle={styles.cards}>
        {listings.map((listing) => (
          <AgentListingCardContainer key={listing.listingId} {...listing} />
        ))}
      </ScrollRow>
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  title: { marginHorizontal: space.S400, marginBottom: space.S300 },
  // The vertical padding leaves room for the cards' shadows.
  cards: { gap: space.S400, paddingHorizontal: space.S400, paddingVertical: space.S100 },
}));
