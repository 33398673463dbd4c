import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { ScrollRow } from '@/design-system/scroll-row';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { useIsTablet } from '@/platform/system/device';
import { renderRichText, type RichTextOptions } from '@/services/content';

/** On a phone a card leaves room for the edge of the next. */
const CARDS_IN_VIEW = 1.2;

type Body = { nodeType: string; content: unknown } | null | undefined;

function renderText(_node: unknown, children: ReactNode[]) {
  if (children.length === 0) return null;
  return (
    <Text testID="text" fontFamily="bodySemiBold" style={styles.text}>
      {children}
    </Text>
  );
}

/** Headings need a rule too: on Android a text outside a `Text` throws. */
const TEXT_RULES = {
  paragraph: renderText,
  'heading-1': renderText,
  'heading-2': renderText,
  'heading-3': renderText,
  'heading-4': renderText,
  'heading-5': renderText,
  'heading-6': renderText,
};

const CONTENTFUL_RICH_TEXT_OPTIONS: RichTextOptions = {
  renderMark: {},
  renderNode: {
    ...TEXT_RULES,
    'unordered-list': (_node, children) => (
      <Row testID="ul" gap="S300">
        {children}
      </Row>
    ),
    'list-item': (_node, children) => <StripCard>{children}</StripCard>,
  },
};

const CONTENTFUL_LOCAL_MARKET_RICH_TEXT_OPTIONS: RichTextOptions = {
  renderMark: {},
  renderNode: {
    ...TEXT_RULES,
    'unordered-list': (_node, children) => (
      <Column testID="ul" gap="S300">
        {children}
      </Column>
    ),
    'list-item': (_node, children) => (
      <View testID="li" style={styles.card}>
        {children}
      </View>
    ),
  },
};

function draw(body: Body, options: RichTextOptions): ReactNode {
  return Array.isArray(body?.content)
    ? renderRichText({ nodeType: body.nodeType, content: body.content }, options)
    : null;
}

function StripCard({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  const isTablet = useIsTablet();

  return (
    <View testID="li" style={[styles.card, isTablet ? styles.share : { width: width / CARDS_IN_VIEW }]}>
      {children}
    </View>
  );
}

/** The report's bullets as cards, side by side. */
export function MarketStatsCarousel({ body, loading }: { body: Body; loading: boolean }) {
  const isTablet = useIsTablet();

  if (loading) {
    return (
      <Row gap="S300" style={styles.skeletons}>
        <Column flex={1}>
          <Skeleton width="auto" height={100} style={styles.skeleton} />
        </Column>
        <Skeleton width={30} height={100} style={styles.skeleton} />
      </Row>
    );
  }
  if (!body) return null;

  const cards = draw(body, CONTENTFUL_RICH_TEXT_OPTIONS);
  if (isTablet) return <Column paddingHorizontal="S400">{cards}</Column>;
  return (
    <ScrollRow tabIndex={0}>
      <Row paddingHorizontal="S400">{cards}</Row>
    </ScrollRow>
  );
}

/** The report's bullets as cards, one under the other. */
export function KeyTakeaways({ body }: { body: Body }) {
  return draw(body, CONTENTFUL_LOCAL_MARKET_RICH_TEXT_OPTIONS);
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  card: {
    justifyContent: 'center',
    paddingVertical: space.S500,
    paddingHorizontal: space.S400,
    borderRadius: radii[400],
    backgroundColor: colors.contentfulCardBackground,
  },
  text: { color: colors.contentfulCardText },
  share: { flex: 1 },
  skeletons: { paddingLeft: space.S400 },
  skeleton: { borderRadius: radii[300] },
}));
