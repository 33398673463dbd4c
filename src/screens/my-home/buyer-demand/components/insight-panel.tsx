import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { palette } from '@/design-system/tokens';
import { formatNumberWithComma } from '@/utils/format';

import { SectionCard } from '../../components/section-card';
import { formatChange, METRICS, type LastMonth, type Metric } from '../report';

export function InsightPanel({ metric, count, change }: LastMonth & { metric: Metric }) {
  const { opening, unit } = METRICS[metric];
  const hasCount = count !== undefined;

  return (
    <SectionCard variant="raised" testID="insight-panel">
      <Row align="center" gap="S100" paddingHorizontal="S200" paddingVertical="S100" style={styles.badge}>
        <Icon name="new" size={12} color={palette.purpleDark} />
        <Text fontGroup="zester" fontFamily="bodySemiBold" style={styles.badgeText}>
          Quarvo insights
        </Text>
      </Row>
      <Column gap="S100">
        <Text fontGroup="fork" fontFamily="bodySemiBold">
          {opening}
          <Text fontGroup="fork" fontFamily="bodySemiBold" style={styles.highlight}>
            {hasCount ? `${formatNumberWithComma(count)} ${unit}` : '-'}
          </Text>
          {hasCount && '.'}
        </Text>
        {hasCount ? (
          <Change change={change} />
        ) : (
          <Text fontGroup="spoon" fontFamily="bodySemiBold">
            {"Sorry! We don't have data for this month. Maybe next month?"}
          </Text>
        )}
      </Column>
    </SectionCard>
  );
}

function Change({ change }: Pick<LastMonth, 'change'>) {
  const { colors, isDark } = useTheme();
  const rise = isDark ? palette.greenT2 : palette.greenT0;
  const fall = isDark ? palette.redT2 : palette.red;
  const plain = { color: colors.textBody2 };

  return (
    <Text fontGroup="fork" style={plain}>
      {"That's "}
      <Text
        fontGroup="fork"
        fontFamily="bodySemiBold"
        style={change ? { color: change > 0 ? rise : fall } : plain}
      >
        {formatChange(change)}
      </Text>
      {' since last month.'}
    </Text>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  badge: { alignSelf: 'flex-start', borderRadius: radii[300], backgroundColor: palette.orangeT3 },
  badgeText: { color: palette.purpleDark },
  highlight: { color: colors.brandPrimary },
}));
