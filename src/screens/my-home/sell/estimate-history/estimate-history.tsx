import { useMemo, useState } from 'react';

import { Controls } from '@/design-system/controls';
import { Column } from '@/design-system/layout';
import { LineChart } from '@/design-system/line-chart';
import { Skeleton } from '@/design-system/skeleton';
import { useTheme } from '@/design-system/theme';
import { useAccessibility } from '@/platform/ui/screen-reader';
import { formatPrice, shortenPrice } from '@/utils/format';
import { DATE_FORMAT, formatDate } from '@/utils/format-date';

import { EmptyCard } from '../components/empty-card';
import { createDataPoints, createMaxDomain, createMinDomain, type Estimate } from './chart-points';

const ESTIMATE_TIME_FRAMES = [
  { label: '2 Years', value: 24 },
  { label: '12 Months', value: 12 },
  { label: '6 Months', value: 6 },
] as const;

const TEST_ID = { controlsComponent: 'controls-component', graph: 'estimates-graph' };
const EMPTY_STATE_TITLE = 'Quarvo estimate unavailable';
const EMPTY_STATE_SUBTITLE = 'Unfortunately we do not have enough data on this property.';
const CHART_HEIGHT = 268;

type Props = { saleEstimates: readonly Estimate[] | null | undefined; loading: boolean };

export function EstimateHistory({ saleEstimates, loading }: Props) {
  const [frameIndex, setFrameIndex] = useState(0);
  const frame = ESTIMATE_TIME_FRAMES[frameIndex] ?? ESTIMATE_TIME_FRAMES[0];

  if (loading) return <EstimateHistorySkeletonLoader />;
  if (!saleEstimates?.length) return <EmptyCard title={EMPTY_STATE_TITLE} subtitle={EMPTY_STATE_SUBTITLE} />;

  return (
    <Column>
      <Controls
        testID={TEST_ID.controlsComponent}
        values={ESTIMATE_TIME_FRAMES}
        selectedIndex={frameIndex}
        onIndexChange={setFrameIndex}
      />
      <EstimatesGraph estimates={saleEstimates} numberOfMonths={frame.value + 2} />
    </Column>
  );
}

type GraphProps = { estimates: readonly Estimate[]; numberOfMonths: number };

function EstimatesGraph({ estimates, numberOfMonths }: GraphProps) {
  const { colors } = useTheme();
  const { isScreenReaderEnabled } = useAccessibility();
  const points = useMemo(() => createDataPoints(estimates, numberOfMonths), [estimates, numberOfMonths]);
  if (isScreenReaderEnabled || points.length === 0) return null;

  const prices = points.map(({ price }) => price);

  return (
    <Column padding="S400">
      <LineChart
        testID={TEST_ID.graph}
        accessibilityLabel={points
          .map(({ date, price }) => `${formatDate(date, DATE_FORMAT.LONG_MONTH_YEAR)}: ${formatPrice(price)}`)
          .join(', ')}
        height={CHART_HEIGHT}
        columns={points.map(({ date }) => ({ label: formatDate(date, 'MMM yy'), at: date.getTime() }))}
        series={[{ variant: 'area', color: colors.brandPrimary, values: prices }]}
        leftAxis={{ domain: [createMinDomain(prices), createMaxDomain(prices)], format: shortenPrice }}
      />
    </Column>
  );
}

function EstimateHistorySkeletonLoader() {
  return (
    <Column gap="S200" marginHorizontal="S400">
      <Skeleton width="auto" height={30} />
      <Skeleton width="auto" height={250} />
    </Column>
  );
}
