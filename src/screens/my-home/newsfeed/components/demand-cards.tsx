import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { formatNumberWithComma, formatPercentageChange } from '@/utils/format';
import { splitAround } from '@/utils/text';

import { BuyerDemandGraph } from '../../buyer-demand/graph';
import { MarketActivityMap } from '../../local-area';
import { NewsfeedCard, type CardProps } from './newsfeed-card';
import { ChangeLine, Highlight, PercentageBadge } from './text-parts';

export function BuyerDemandCard(props: CardProps<'buyer_demand'>) {
  const { card } = props;

  return (
    <NewsfeedCard
      {...props}
      icon="lineGraphSmall"
      tone="purple"
      title="New buyer demand data"
      actionLabel="View full report"
    >
      <Column gap="S400" padding="S400">
        <View style={styles.panel}>
          <Text fontFamily="bodySemiBold" align="center">
            If you listed today, your home would
          </Text>
          <Figure
            lead="appear in"
            figure={`${formatNumberWithComma(card.searchCount)} searches`}
            change={card.searchPercentageChange}
            tail="and"
          />
          <Figure
            lead="compete with"
            figure={`${card.similarHomesCount} similar homes`}
            change={card.similarHomesPercentageChange}
          />
        </View>
        <BuyerDemandGraph impressions={card.monthlyImpressions} chartHeight={210} />
      </Column>
    </NewsfeedCard>
  );
}

function Figure({
  lead,
  figure,
  change,
  tail,
}: {
  lead: string;
  figure: string;
  change: number;
  tail?: string;
}) {
  return (
    <Row wrap align="center" justify="center" gap="S100">
      <Text fontFamily="bodySemiBold">
        {lead} <Highlight>{figure}</Highlight>
      </Text>
      <PercentageBadge isNeutral percentage={formatPercentageChange(change)} isIncrease={change >= 0} />
      {tail ? <Text fontFamily="bodySemiBold">{tail}</Text> : null}
    </Row>
  );
}

export function MarketActivityCard({
  property,
  ...props
}: CardProps<'market_activity'> & { property: MyHomeProperty }) {
  const { title, bodyText, percentage, isIncrease } = props.card;
  const count = /^\d+\s+\w+\s+\w+/.exec(title)?.[0] ?? '';
  const [before, , after] = splitAround(bodyText, percentage);

  return (
    <NewsfeedCard
      {...props}
      icon="pin"
      tone="green"
      title="Market activity snapshot"
      actionLabel="Explore your local market map"
    >
      <Column gap="S200" padding="S400">
        <Text fontFamily="bodySemiBold">
          <Highlight>{count}</Highlight>
          {title.slice(count.length)}
        </Text>
        <ChangeLine before={before} percentage={percentage} isIncrease={isIncrease} after={after} />
      </Column>
      <MarketActivityMap property={property} />
    </NewsfeedCard>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  panel: {
    gap: space.S060,
    paddingVertical: space.S400,
    paddingHorizontal: space.S200,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundSubtleBrand,
  },
}));
