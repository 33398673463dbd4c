import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { palette } from '@/design-system/tokens';
import type { RichTextNode } from '@/services/content';
import { DATE_FORMAT, formatDate } from '@/utils/format-date';

import { Wave } from './decorations';
import { NewsfeedCard, type CardProps } from './newsfeed-card';
import { Caption, Highlight } from './text-parts';

export function MarketReportCard(props: CardProps<'market_report'>) {
  const { areaName, insights, publishDate } = props.card;

  return (
    <NewsfeedCard
      {...props}
      icon="propertyNews"
      tone="blue"
      title="New local market report"
      actionLabel="View full report"
    >
      <Column gap="S100" padding="S400">
        <Highlight fontGroup="spoon">{formatDate(publishDate, DATE_FORMAT.LONG_MONTH_YEAR)} update</Highlight>
        <Text fontGroup="whisk" fontFamily="bodySemiBold">
          Local market report for {areaName}
        </Text>
        <Caption>Here are the highlights...</Caption>
      </Column>
      {insights.length > 0 && (
        <View style={styles.panel}>
          <Wave color={palette.blueT1} />
          {insights.map((runs, index) => (
            <InsightRow key={index} number={index + 1} runs={runs} />
          ))}
        </View>
      )}
    </NewsfeedCard>
  );
}

function InsightRow({ number, runs }: { number: number; runs: RichTextNode[] }) {
  return (
    <View style={styles.row}>
      <View style={styles.disc}>
        <Text fontGroup="fork" fontFamily="bodySemiBold" style={styles.number}>
          {number}
        </Text>
      </View>
      <Text fontGroup="fork" style={styles.paragraph}>
        {runs.map(({ value, marks }, index) => (
          <Text
            key={index}
            fontGroup="fork"
            fontFamily={marks?.some(({ type }) => type === 'bold') ? 'bodySemiBold' : 'body'}
          >
            {value}
          </Text>
        ))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes, space }) => ({
  panel: { gap: space.S200, padding: space.S400, backgroundColor: colors.palette.blueT4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.S300,
    padding: space.S300,
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
  },
  disc: {
    width: sizes.M400,
    height: sizes.M400,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
    backgroundColor: palette.blueT3,
  },
  number: { color: palette.blue },
  paragraph: { flex: 1 },
}));
