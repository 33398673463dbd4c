import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { TabScrollView } from '@/design-system/collapsible-tabs';
import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Container } from '@/design-system/screen';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import {
  EstimatePreferenceType,
  MY_HOME_HISTORY_QUERY,
  PERSONALISED_ESTIMATE_QUERY,
  type MyHomeHistoryQuery,
} from '@/graphql';
import { useQuery } from '@/services/network';

import { Heading } from '../components/heading';
import { BuyerDemandContainer } from './buyer-demand/buyer-demand-container';
import { PersonalisedEstimateBanner } from './components/personalised-estimate-banner';
import { SalesHistory } from './components/sales-history';
import { ValuationButton } from './components/valuation-button';
import { EstimateHistory } from './estimate-history/estimate-history';
import { useScrollToEstimates } from './use-scroll-to-estimates';

const TEST_ID = 'sell_scene';

type Past = NonNullable<MyHomeHistoryQuery['property']>;

// What has failed is undefined, and must not be drawn as none, which is null.

function haveEstimatesFailed(estimates: Past['saleEstimates'] | undefined): boolean {
  if (!estimates?.length) return estimates === undefined;
  // The chart leaves out those that lack a part, but it needs one.
  return estimates.every(({ builtAt, currentPrice }) => builtAt === undefined || currentPrice === undefined);
}

function hasHistoryFailed(history: Past['history'] | undefined): boolean {
  if (!history) return history === undefined;
  return history.historicSales === undefined || history.historicListings === undefined;
}

type Props = { property: MyHomeProperty; scrollTrigger: number; onScrollConsumed: () => void };

export const SellScene = memo(function SellScene({ property, scrollTrigger, onScrollConsumed }: Props) {
  const { uprn } = property;
  const past = useQuery(MY_HOME_HISTORY_QUERY, { variables: { uprn }, errorPolicy: 'all' });
  const preference = useQuery(PERSONALISED_ESTIMATE_QUERY, { variables: { uprn }, errorPolicy: 'all' });
  const { scrollView, onLayoutAbove } = useScrollToEstimates(scrollTrigger, onScrollConsumed);

  // Buyer demand is asked for around the preferred estimate, so it has to wait for the preference.
  const isWaiting = preference.loading && !preference.data;
  const preferred = preference.data?.property?.estimatePreference?.estimatePreferenceType;
  const home = past.data?.property;
  const isAnswered = !past.loading && home !== null;

  return (
    <View style={styles.scene}>
      <TabScrollView ref={scrollView} testID={TEST_ID}>
        {isWaiting ? (
          <Column padding="M100">
            <LoadingSpinner />
          </Column>
        ) : (
          <View style={styles.content}>
            <View onLayout={onLayoutAbove}>
              <Container stretch={false} style={styles.buyerDemand}>
                <BuyerDemandContainer
                  uprn={uprn}
                  salesEstimateValue={property.saleEstimate?.currentPrice}
                  shouldUsePersonalisedEstimate={preferred === EstimatePreferenceType.Personalised}
                />
              </Container>
            </View>
            <Column gap="M100">
              <Container stretch={false} style={styles.section}>
                <Heading title="Monthly estimate history" subtitle="Based on Quarvo market data" />
                {isAnswered && haveEstimatesFailed(home?.saleEstimates) ? (
                  <LoadFailed message="We couldn’t load your estimates." onRetry={past.refetch} />
                ) : (
                  <EstimateHistory saleEstimates={home?.saleEstimates} loading={past.loading} />
                )}
              </Container>
              <PersonalisedEstimateBanner uprn={uprn} />
              <Container stretch={false} style={styles.section}>
                <Heading title="Sales history" />
                {isAnswered && hasHistoryFailed(home?.history) ? (
                  <LoadFailed message="We couldn’t load your sales history." onRetry={past.refetch} />
                ) : (
                  <SalesHistory history={home?.history} loading={past.loading} />
                )}
              </Container>
            </Column>
          </View>
        )}
      </TabScrollView>
      {!isWaiting && <ValuationButton uprn={uprn} />}
    </View>
  );
});

const styles = StyleSheet.create(({ space }) => ({
  scene: { flex: 1 },
  content: { paddingTop: space.S400, paddingBottom: space.L300 },
  section: { gap: space.S400 },
  buyerDemand: { paddingHorizontal: space.S400, paddingBottom: space.M100 },
}));
