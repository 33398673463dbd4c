/*
 * Draws the feed tab as a list with a welcome text on top. The caller passes in the feed already
 * built, and this scene reports the page view, hooks impression tracking into the list and hands
 * the cards to `FeedItem`. While the feed loads, the list is given no cards, so its empty state
 * can show skeletons.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { TabList } from '@/design-system/collapsible-tabs';
import { Column } from '@/design-system/layout';
import { Container } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import type { MyHomeProperty } from '@/features/property/vocabulary';

import { FeedItem } from './components/feed-item';
import { NewsfeedCardSkeleton } from './components/newsfeed-card';
import { Highlight } from './components/text-parts';
import type { NewsfeedCardModel } from './model/types';
import { useFeedPageView, useImpressions } from './tracking';
import type { Newsfeed } from './use-newsfeed-cards';

/**
 * One shared array keeps the `data` prop the same object across renders while loading.
 */
const NO_CARDS: NewsfeedCardModel[] = [];
/**
 * The index is needed because several listings may share both type and date, and equal keys would
 * clash.
 */
const getKey = ({ type, publishDate }: NewsfeedCardModel, index: number) => `${type}-${publishDate}-${index}`;

type Props = {
  property: MyHomeProperty;
  feed: Newsfeed;
  onNavigateToSell: () => void;
};

export function NewsfeedScene({ property, feed, onNavigateToSell }: Props) {
  useFeedPageView(feed);
  const impressions = useImpressions(property.uprn);

  // The callback changes only with the home or the handler, so other renders do not make the list
  // draw its rows anew.
  const renderItem = useCallback(
    ({ item }: { item: NewsfeedCardModel }) => (
      <Container stretch={false} style={styles.row}>
        <FeedItem card={item} property={property} onNavigateToSell={onNavigateToSell} />
      </Container>
    ),
    [onNavigateToSell, property],
  );

  // The tracking props are spread first, so a prop named below wins over one of the same name.
  // Cards that `feed` may already hold stay hidden until `loading` is false. Drawing starts with
  // two rows and goes on two at a time.
  return (
    <TabList
      {...impressions}
      testID="newsfeed"
      data={feed.loading ? NO_CARDS : feed.cards}
      keyExtractor={getKey}
      renderItem={renderItem}
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      ListHeaderComponent={Welcome}
      ListEmptyComponent={feed.loading ? Skeletons : NoUpdates}
      tabIndex={0}
    />
  );
}

function Welcome() {
  return (
    <Column gap="S100" paddingHorizontal="M100" marginTop="S400" marginBottom="S500">
      <Text role="heading" fontGroup="mug" fontFamily="displayBold" align="center">
        Welcome to{' '}
        <Highlight fontGroup="mug" fontFamily="displayBold">
          your feed
        </Highlight>
      </Text>
      <Text fontGroup="fork" align="center" style={styles.secondary}>
        The quickest way to get all the updates about your home and your area.
      </Text>
    </Column>
  );
}

/** For a feed that lost its cards while it is on show. */
function NoUpdates() {
  return (
    <Text fontGroup="fork" align="center">
      No updates available yet
    </Text>
  );
}

/**
 * Stands in the list's empty slot while loading, in the same row style as the real cards so that
 * the width does not jump.
 */
function Skeletons() {
  return (
    <Container testID="newsfeed-skeleton" stretch={false} style={styles.row}>
      <NewsfeedCardSkeleton bodyHeight={360} />
      <NewsfeedCardSkeleton bodyHeight={330} />
    </Container>
  );
}

const styles = StyleSheet.create(({ colors, sizes, space }) => ({
  // Narrower than the other tabs: at their width one photo would fill a tablet.
  row: { maxWidth: sizes.XXL100, gap: space.S500, paddingHorizontal: space.S400, paddingBottom: space.S500 },
  secondary: { color: colors.textBody2 },
}));
