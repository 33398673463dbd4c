import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column, Row } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { Text } from '@/design-system/text';

import { EstimateInfoButton } from '../../components/estimate-info-button';
import { PriceBandButtons } from '../../components/price-band-buttons';
import { BAND_FAILED, type BandKey } from '../../price-bands';
import type { DemandFigures } from './demand-figures';
import { Stats, STATS_HEIGHT, VeiledStats } from './stats';

const NO_SIMIAR_HOMES_TEXT = 'There are no similar homes for sale in this price range.';

type Props = {
  figures: DemandFigures;
  selectedTab: BandKey;
  /** After a failure of the selected band. */
  onRetry?: () => unknown;
  onTabChange: (band: BandKey) => void;
  onViewFullReport: () => void;
};

export function BuyerDemand({ figures, selectedTab, onRetry, onTabChange, onViewFullReport }: Props) {
  return (
    <View importantForAccessibility="no" testID="buyer-demand" style={styles.card}>
      {onRetry ? (
        <View style={styles.failed}>
          <LoadFailed message={BAND_FAILED} onRetry={onRetry} />
        </View>
      ) : figures.similarProperties === 0 ? (
        <VeiledStats figures={figures}>
          <Text fontFamily="bodySemiBold" align="center">
            {NO_SIMIAR_HOMES_TEXT}
          </Text>
        </VeiledStats>
      ) : (
        <Stats figures={figures} />
      )}
      <Column gap="S200" paddingHorizontal="S400">
        <Row align="center" justify="center" gap="S200">
          <Text fontFamily="bodySemiBold">When you price at:</Text>
          <EstimateInfoButton page={{ title: 'How we measure sale potential', type: 'buyer-demand-info' }} />
        </Row>
        <PriceBandButtons
          priceBands={figures.priceBands}
          selectedBand={selectedTab}
          onBandChange={onTabChange}
        />
      </Column>
      <Column gap="S300" padding="S400" marginTop="S400" style={styles.report}>
        <Text fontGroup="fork" align="center">
          {"Dive into the numbers and unlock your home's true market potential."}
        </Text>
        <Button
          testID="view-full-report-button"
          variant="outlined"
          endIcon="arrowRight"
          accessibilityLabel="View my full report"
          onPress={onViewFullReport}
        >
          View my full report
        </Button>
      </Column>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  card: { overflow: 'hidden', borderRadius: radii[500], backgroundColor: colors.brandPrimaryT4 },
  failed: { minHeight: STATS_HEIGHT, justifyContent: 'center' },
  report: { backgroundColor: colors.brandPrimaryT3 },
}));
