import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Container, useColumnMargin } from '@/design-system/screen';
import { ScrollRow } from '@/design-system/scroll-row';
import { Text } from '@/design-system/text';

import { AgentListingCardContainer, type AgentCarouselListing } from './agent-listing-card-container';

type Props = {
  /** What the agent has on the market, such as "12 properties". */
  title?: string | null;
  /** A short list: all of its cards are drawn at once. */
  listings: readonly AgentCarouselListing[];
};

/** Brings its own side margins, so that the cards scroll out to the window's edges. */
export function ListingAgentCarousel({ title, listings }: Props) {
  const columnMargin = useColumnMargin();

  return (
    <View>
      {title ? (
        <Container stretch={false} style={styles.title}>
          <Text>
            There are <Text fontFamily="bodySemiBold">{title}</Text> currently listed by this agent
          </Text>
        </Container>
      ) : null}
      <ScrollRow
        testID="listing-agent-carousel"
        keptAs="agent listings place"
        contentContainerStyle={styles.cards(columnMargin)}
      >
        {listings.map((listing) => (
          <AgentListingCardContainer key={listing.listingId} {...listing} />
        ))}
      </ScrollRow>
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  title: { paddingHorizontal: space.S400, marginBottom: space.S300 },
  cards: (columnMargin: number) => ({
    gap: space.S400,
    paddingHorizontal: columnMargin + space.S400,
    // Leaves room for the cards' shadows.
    paddingVertical: space.S100,
  }),
}));
