import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Container, Screen } from '@/design-system/screen';
import { NuskBanner } from '@/features/property/broker';
import { HOME_EQUITY_TAXONOMY } from '@/features/property/vocabulary';
import { HOME_EQUITY_QUERY } from '@/graphql';
import { SCREEN, type ScreenProps } from '@/navigation';
import { useAnalytics } from '@/services/analytics';
import { useHome } from '@/services/property';

import { EquityNotLoaded } from '../equity-not-loaded';
import { HomeEquityScreenEmptyState } from './empty-state';
import { EquityAnimatedChart } from './equity-animated-chart';

const HOME_EQUITY_SCREEN_TEST_ID = {
  screen: 'home-equity-screen',
  emptyState: 'home-equity-screen-empty-state',
} as const;

export function HomeEquityScreen({ route: { params }, navigation }: ScreenProps<typeof SCREEN.HOME_EQUITY>) {
  const { uprn } = params;
  const { home, loading, refetch } = useHome(HOME_EQUITY_QUERY, uprn);
  const equity = home?.trackedProperty?.equity;
  const { bottom } = useSafeAreaInsets();

  useAnalytics({ eventName: 'Viewed Page', uprn, taxonomy: HOME_EQUITY_TAXONOMY });

  const openCalculator = () => navigation.navigate(SCREEN.EQUITY_CALCULATOR, { uprn });

  if (!home) {
    return (
      <Screen testID={HOME_EQUITY_SCREEN_TEST_ID.screen}>
        <Container style={styles.results(0)}>
          <EquityNotLoaded loading={loading} onRetry={refetch} />
        </Container>
      </Screen>
    );
  }

  // A record may hold no more than the end of a mortgage deal.
  if (equity?.calculatedEquity == null) {
    return (
      <Screen testID={HOME_EQUITY_SCREEN_TEST_ID.screen} safeAreaEdges={['bottom']}>
        <HomeEquityScreenEmptyState
          testID={HOME_EQUITY_SCREEN_TEST_ID.emptyState}
          onShowModal={openCalculator}
        />
      </Screen>
    );
  }

  return (
    <Screen preset="scroll" testID={HOME_EQUITY_SCREEN_TEST_ID.screen} style={styles.page}>
      <Container stretch={false} style={styles.results(bottom)}>
        <EquityAnimatedChart
          calculatedEquity={equity.calculatedEquity}
          estimatedPrice={equity.estimatedPrice ?? 0}
          outstandingMortgage={equity.outstandingMortgage ?? 0}
          editEquity={openCalculator}
        />
        <NuskBanner uprn={uprn} />
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  page: { backgroundColor: colors.graphicBackgroundAccent },
  results: (inset: number) => ({ gap: space.S400, padding: space.S400, marginBottom: inset }),
}));
