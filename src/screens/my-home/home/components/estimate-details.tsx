import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import type { MyHomeProperty } from '@/features/property/vocabulary';
import { ConfidenceLevel } from '@/graphql';
import { getPriceChange, type PriceChange } from '@/utils/format';

import { EstimateInfoButton } from '../../components/estimate-info-button';

const ConfidenceLevelLabels = new Map<ConfidenceLevel | null, string>([
  [ConfidenceLevel.Low, 'Low confidence'],
  [ConfidenceLevel.Medium, 'Medium confidence'],
  [ConfidenceLevel.High, 'High confidence'],
]);

function ValueChange({ change }: { change: PriceChange }) {
  const { colors, isDark } = useTheme();

  function getColor(): string {
    if (change.numericChange > 0) return isDark ? colors.functionalSuccessContrast : colors.functionalSuccess;
    if (change.numericChange < 0) return isDark ? colors.functionalFailureContrast : colors.functionalFailure;
    return isDark ? colors.textBody2 : colors.palette.neutral5;
  }

  return (
    <Text fontFamily="bodySemiBold" style={{ color: getColor() }}>
      {getPriceChange(change, true)}
    </Text>
  );
}

export function EstimateDetails({
  saleEstimate,
}: {
  saleEstimate: NonNullable<MyHomeProperty['saleEstimate']>;
}) {
  const { valueChange, confidenceLevel } = saleEstimate;
  const confidence = ConfidenceLevelLabels.get(confidenceLevel);

  return (
    <Row wrap align="center" justify="center" gap="S200">
      {valueChange && <ValueChange change={valueChange} />}
      {valueChange && confidence && <Text aria-hidden>•</Text>}
      {confidence && <Text>{confidence}</Text>}
      <EstimateInfoButton page={{ title: 'About Quarvo Estimates', type: 'estimates-calculation' }} />
    </Row>
  );
}

type DifferenceProps = { personalisedEstimate: number; lastSalePrice?: number | null };

export function PersonalisedPriceDifference({ personalisedEstimate, lastSalePrice }: DifferenceProps) {
  if (!lastSalePrice) return null;
  const numericChange = personalisedEstimate - lastSalePrice;
  return <ValueChange change={{ numericChange, percentageChange: (numericChange / lastSalePrice) * 100 }} />;
}
