import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { trackEvent } from '@/services/analytics';

import { SectionCard } from '../../components/section-card';
import { makeTrackTimeFilterEvent, TRACK_GRAPH_DATA_POINT_EVENT } from '../events';
import { BuyerDemandGraph, CHART_HEIGHT } from '../graph';
import { METRICS, PERIODS, type ChartData, type Metric, type Period } from '../report';
import { NOT_ENOUGH_DATA } from './no-data-state';

const PERIOD_KEYS = Object.keys(PERIODS) as Period[];
/** So that the period tabs stay under the finger when a period has no chart. */
const LEGEND_HEIGHT = 32;

export function MarketStatsGraph({
  chartData,
  selectedMetric,
}: {
  chartData: ChartData;
  selectedMetric: Metric;
}) {
  const [period, setPeriod] = useState<Period>('6months');
  const { label, list } = METRICS[selectedMetric];
  const nodes = chartData[PERIODS[period].group][list];

  function selectPeriod(pressed: Period) {
    trackEvent(makeTrackTimeFilterEvent(pressed));
    setPeriod(pressed);
  }

  return (
    <SectionCard variant="raised">
      <Column gap="S300">
        {nodes.length > 0 ? (
          <BuyerDemandGraph
            impressions={nodes}
            searchesLabel={label}
            onDataPointPress={() => trackEvent(TRACK_GRAPH_DATA_POINT_EVENT)}
          />
        ) : (
          <NoDataEmptyState periodLabel={PERIODS[period].label} />
        )}
        <PeriodTabs selected={period} onSelect={selectPeriod} />
      </Column>
    </SectionCard>
  );
}

function NoDataEmptyState({ periodLabel }: { periodLabel: string }) {
  return (
    <View style={styles.empty}>
      <Text fontFamily="bodySemiBold" align="center">
        Sorry! {NOT_ENOUGH_DATA}
      </Text>
      <Text fontGroup="fork" align="center">
        {`We don't have enough data from similar properties to show you the ${periodLabel} view.`}
      </Text>
      <Text fontGroup="fork" fontFamily="bodySemiBold" align="center" style={styles.advice}>
        Please try another tab.
      </Text>
    </View>
  );
}

function PeriodTabs({ selected, onSelect }: { selected: Period; onSelect: (period: Period) => void }) {
  return (
    <View style={styles.track}>
      {PERIOD_KEYS.map((period) => (
        <Pressable
          key={period}
          role="button"
          accessibilityState={{ selected: period === selected }}
          hitSlop={4}
          onPress={() => onSelect(period)}
          style={styles.segment(period === selected)}
        >
          <Text fontGroup="spoon" fontFamily={period === selected ? 'bodySemiBold' : 'body'} align="center">
            {PERIODS[period].label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes, space }) => ({
  empty: {
    minHeight: CHART_HEIGHT + LEGEND_HEIGHT,
    justifyContent: 'center',
    gap: space.S300,
    padding: space.S500,
    borderRadius: radii[400],
    backgroundColor: colors.toggleBackgroundHover,
  },
  advice: { color: colors.brandPrimary },
  track: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '100%',
    maxWidth: sizes.XL600,
    padding: space.S060,
    borderRadius: radii[400] + space.S060,
    backgroundColor: colors.graphicDividerSubtle,
  },
  segment: (isSelected: boolean) => ({
    flex: 1,
    minHeight: sizes.M400,
    justifyContent: 'center',
    borderRadius: radii[400],
    backgroundColor: isSelected ? colors.graphicBackgroundDefault : 'transparent',
  }),
}));
