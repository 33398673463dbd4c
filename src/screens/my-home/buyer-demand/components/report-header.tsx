import { StyleSheet } from 'react-native-unistyles';

import { Icon, type IconName } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { formatDaysAgo } from '../report';

export function ReportHeader({ address, lastUpdatedDays }: { address: string; lastUpdatedDays: number }) {
  return (
    <Column gap="S400" paddingHorizontal="S400" paddingVertical="S500">
      <Text role="heading" fontGroup="teapot" fontFamily="bodySemiBold" align="center">
        {"Your home's market potential report"}
      </Text>
      <Column gap="S200">
        {address !== '' && (
          <ReplayMask>
            <Fact icon="propertyNews" label="Report for" value={address} />
          </ReplayMask>
        )}
        <Fact icon="history" label="Last updated" value={formatDaysAgo(lastUpdatedDays)} />
      </Column>
    </Column>
  );
}

function Fact({ icon, label, value }: { icon: IconName; label: string; value: string }) {
  const { colors, sizes } = useTheme();

  return (
    // What is too long for one line goes below its label as a whole, so that the icon stays at the text.
    <Row accessible wrap align="center" justify="center" gap="S100">
      <Row align="center" gap="S200">
        <Icon name={icon} size={sizes.M100} color={colors.textBody2} />
        <Text fontGroup="fork">{label}</Text>
      </Row>
      <Text fontGroup="fork" fontFamily="bodySemiBold" align="center" style={styles.value}>
        {value}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({ value: { flexShrink: 1 } });
