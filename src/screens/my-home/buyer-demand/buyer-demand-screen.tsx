import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';
import { BackButton, useHeader } from '@/design-system/header';
import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { Container, Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';
import type { SCREEN, ScreenProps } from '@/navigation';
import { trackEvent, useShownEvent } from '@/services/analytics';

import { PriceBandButtons } from '../components/price-band-buttons';
import { BAND_FAILED } from '../price-bands';
import { FindAgentBanner } from './components/find-agent-banner';
import { InsightPanel } from './components/insight-panel';
import { MarketStatsGraph } from './components/market-stats-graph';
import { MetricTabs } from './components/metric-tabs';
import { NoDataState } from './components/no-data-state';
import { ReportHeader } from './components/report-header';
import { SimilarHomes } from './components/similar-homes';
import { BuyerDemandScreenSkeletonLoader } from './components/skeleton-loader';
import { makeTrackMetricChangeEvent, TRACK_BACK_BUTTON_EVENT, TRACK_VIEW_PAGE_EVENT } from './events';
import type { Metric } from './report';
import { useBuyerDemand } from './use-buyer-demand';

const STICKY_BAND_ROW = [1];

export function BuyerDemandScreen({
  route: { params },
  navigation,
}: ScreenProps<typeof SCREEN.BUYER_DEMAND>) {
  const { uprn } = params;
  const report = useBuyerDemand({ uprn });
  const [metric, setMetric] = useState<Metric>('searches');

  function leave() {
    trackEvent(TRACK_BACK_BUTTON_EVENT);
    navigation.goBack();
  }

  function selectMetric(pressed: Metric) {
    trackEvent(makeTrackMetricChangeEvent(pressed));
    setMetric(pressed);
  }

  useHeader({ LeftActionComponent: <BackButton testID="screen-header-back-button" onPress={leave} /> });
  useShownEvent(TRACK_VIEW_PAGE_EVENT);

  if (report.loading) return <BuyerDemandScreenSkeletonLoader />;
  if (report.retry && report.showNoDataState) {
    return (
      <Screen testID="buyer-demand-failed" safeAreaEdges={['bottom']}>
        <EmptyState
          hero="Something went wrong"
          body="We couldn’t load your market potential report."
          heroImage="housesIllustration"
          cta={{ text: 'Try again', action: report.retry }}
        />
      </Screen>
    );
  }
  if (report.showNoDataState)
    return <NoDataState address={report.address} onBack={() => navigation.goBack()} />;

  return (
    <Screen testID="buyer-demand-screen" safeAreaEdges={['bottom']}>
      <ScrollView stickyHeaderIndices={STICKY_BAND_ROW}>
        <View style={styles.header}>
          <ReportHeader address={report.address} lastUpdatedDays={report.lastUpdatedDays} />
          <Text fontFamily="bodySemiBold" align="center">
            When you price at:
          </Text>
        </View>
        {/* Android moves the style of a sticky child to a wrapper of its own, beyond the theme's reach. */}
        <View>
          <View style={styles.bandRow}>
            <Container stretch={false} style={styles.gutter}>
              <PriceBandButtons
                priceBands={report.priceBands}
                selectedBand={report.selectedBand}
                onBandChange={report.setSelectedBand}
              />
            </Container>
          </View>
        </View>
        {report.retry ? (
          <LoadFailed message={BAND_FAILED} onRetry={report.retry} />
        ) : (
          <Column gap="S500" paddingVertical="S500">
            <Container stretch={false} style={styles.statistics}>
              <Column gap="S100">
                <Text role="heading" fontGroup="plate" fontFamily="bodySemiBold">
                  Quarvo market statistics
                </Text>
                <Text fontGroup="fork" style={styles.secondary}>
                  {
                    "We've crunched the numbers to forecast how your home would compare to similar homes currently on the market."
                  }
                </Text>
              </Column>
              <MetricTabs selected={metric} onSelect={selectMetric} />
              <InsightPanel metric={metric} {...report.lastMonth[metric]} />
              <MarketStatsGraph chartData={report.chartData} selectedMetric={metric} />
              <FindAgentBanner uprn={uprn} />
            </Container>
            <SimilarHomes ids={report.nearbyListings} />
          </Column>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  header: { backgroundColor: colors.brandPrimaryT4 },
  bandRow: {
    paddingTop: space.S300,
    paddingBottom: space.S400,
    borderBottomLeftRadius: radii[400],
    borderBottomRightRadius: radii[400],
    backgroundColor: colors.brandPrimaryT4,
  },
  gutter: { paddingHorizontal: space.S400 },
  statistics: { gap: space.S400, paddingHorizontal: space.S400 },
  secondary: { color: colors.textBody2 },
}));
