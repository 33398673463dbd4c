import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import type { ValuationAgent } from '../agents';

export function Confirmation({ agents }: { agents: ValuationAgent[] }) {
  const { colors } = useTheme();

  return (
    <Column gap="S400">
      <Column gap="S100" padding="S400" style={styles.box}>
        <Text isReadNext fontFamily="bodySemiBold">
          Your enquiry has been sent to your chosen agents.
        </Text>
        <Text>{"They'll give you a call soon to make arrangements for a valuation visit"}</Text>
      </Column>
      <Text role="heading" fontGroup="kettle" fontFamily="bodySemiBold">
        Enquiry sent to:
      </Text>
      {agents.map(({ branchId, name }) => (
        <Row key={branchId} align="center" gap="S300">
          <Icon name="iconSuccess" color={colors.brandPrimary} />
          <Text fontGroup="whisk" style={styles.name}>
            {name}
          </Text>
        </Row>
      ))}
    </Column>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii }) => ({
  box: { borderWidth: borderWidths[200], borderColor: colors.functionalSuccess, borderRadius: radii[400] },
  name: { flex: 1 },
}));
