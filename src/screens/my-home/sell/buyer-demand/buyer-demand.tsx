import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { ToggleButton, ToggleButtonGroup } from '@/design-system/toggle-button';

import { EstimateInfoButton } from '../../components/estimate-info-button';
import type { BandKey, DemandFigures } from './demand-figures';
import { Stats, VeiledStats } from './stats';

const NO_SIMIAR_HOMES_TEXT = 'There are no similar homes for sale in this price range.';

type BandProps = { figures: DemandFigures; selectedTab: BandKey; onTabChange: (band: BandKey) => void };

export function BuyerDemand({ onViewFullReport, ...bands }: BandProps & { onViewFullReport: () => void }) {
  const { figures } = bands;

  return (
    <View testID="buyer-demand" style={styles.card}>
      {figures.similarProperties === 0 ? (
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
        <BandSelector {...bands} />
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

function BandSelector({ figures, selectedTab, onTabChange }: BandProps) {
  const { colors } = useTheme();

  return (
    <ToggleButtonGroup
      testID="buyer-demand-interval-toggle-group"
      value={selectedTab}
      onPress={onTabChange}
      preventDeselection
      activeColor={colors.buttonSecondaryTextDefault}
      inActiveColor="transparent"
      style={styles.bands}
    >
      {figures.priceBands.map(({ key, label, priceRangeLabel }, index) => {
        const tone = { color: key === selectedTab ? colors.graphicBackgroundDefault : colors.textBody };
        return (
          <ToggleButton key={key} value={key} testID={`${key}-toggle-button`} style={styles.band(index > 0)}>
            <Text fontGroup="fork" fontFamily="bodySemiBold" style={tone}>
              {`${priceRangeLabel}\n`}
            </Text>
            <Text fontGroup="zester" style={tone}>
              {label}
            </Text>
          </ToggleButton>
        );
      })}
    </ToggleButtonGroup>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: { overflow: 'hidden', borderRadius: radii[500], backgroundColor: colors.brandPrimaryT4 },
  bands: {
    overflow: 'hidden',
    borderWidth: borderWidths[100],
    borderColor: colors.toggleBorderDefault,
    borderRadius: radii[300],
  },
  band: (hasDivider: boolean) => ({
    flex: 1,
    paddingHorizontal: space.S060,
    paddingVertical: space.S200,
    borderRadius: 0,
    borderLeftWidth: hasDivider ? borderWidths[100] : 0,
    borderLeftColor: colors.toggleBorderDefault,
  }),
  report: { backgroundColor: colors.brandPrimaryT3 },
}));
