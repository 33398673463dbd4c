import { addWeeks } from 'date-fns/addWeeks';
import { StyleSheet } from 'react-native-unistyles';

import { Column } from '@/design-system/layout';
import { Pill } from '@/design-system/pill';
import { Text } from '@/design-system/text';
import { useShownEvent } from '@/services/analytics';
import { DATE_FORMAT, formatDate } from '@/utils/format-date';

import { FigureCard, Footnote } from './figure-card';

const WEEKS_TO_COMPLETION = 25;
const MISSING_DATA_MESSAGE =
  'Sorry, we couldn’t estimate the average days on market based on the data that’s available right now.';

const MISSING_DATA_EVENT = {
  eventName: 'Local market stats',
  eventCategory: 'local_market_stats',
  eventAction: 'module_show',
  eventLabel: 'no_timeline_data_available',
} as const;

type Props = { averageDaysOnMarket: number | null | undefined; outcode: string };

export function AverageDaysOnMarket({ averageDaysOnMarket, outcode }: Props) {
  const isMissing = !averageDaysOnMarket;

  useShownEvent(isMissing ? MISSING_DATA_EVENT : undefined);

  return (
    <FigureCard
      title="Average days on market"
      figure={isMissing ? '-' : `${averageDaysOnMarket}`}
      caption={isMissing ? MISSING_DATA_MESSAGE : `For homes in ${outcode} in the last 12 months`}
    >
      <Pill
        label="Completion date"
        fontGroup="spoon"
        fontFamily="bodySemiBold"
        style={styles.pill}
        labelStyle={styles.pillLabel}
      />
      <Column gap="S100">
        <Text fontGroup="fork">If you instructed an agent today, your sale could complete by</Text>
        <Text fontGroup="whisk" fontFamily="bodySemiBold">
          {formatDate(addWeeks(new Date(), WEEKS_TO_COMPLETION), DATE_FORMAT.DAY_LONG_MONTH_YEAR)}
        </Text>
        <Footnote>Based on the UK average of {WEEKS_TO_COMPLETION} weeks</Footnote>
      </Column>
    </FigureCard>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  pill: { backgroundColor: colors.badgeCompletionDateBackground },
  pillLabel: { color: colors.textContrast },
}));
