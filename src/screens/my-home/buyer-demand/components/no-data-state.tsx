import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Icon } from '@/design-system/icon';
import { Column } from '@/design-system/layout';
import { Screen } from '@/design-system/screen';
import { Text } from '@/design-system/text';

import { ReportHeader } from './report-header';

export const NOT_ENOUGH_DATA = "We don't have enough data to generate your market potential report.";

export function NoDataState({ address, onBack }: { address: string; onBack: () => void }) {
  return (
    <Screen preset="scroll" testID="buyer-demand-no-data" style={styles.page}>
      <ReportHeader address={address} lastUpdatedDays={0} />
      <Column align="center" paddingHorizontal="S400" marginBottom="M300">
        <Column gap="M100" padding="S500" style={styles.card}>
          <Column align="center">
            <Icon name="buyerDemandMissingData" width={100.8} height={115.2} />
          </Column>
          <Column gap="S300">
            <Text fontGroup="whisk" align="center">
              <Text fontGroup="whisk" fontFamily="bodySemiBold" style={styles.sorry}>
                Sorry!
              </Text>{' '}
              {NOT_ENOUGH_DATA}
            </Text>
            <Text align="center" style={styles.reason}>
              {"We don't have enough data from similar properties to work out your home's potential."}
            </Text>
          </Column>
          <Button onPress={onBack}>Back to My Home</Button>
        </Column>
      </Column>
    </Screen>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes }) => ({
  page: { backgroundColor: colors.brandPrimaryT4 },
  card: {
    width: '100%',
    maxWidth: sizes.XL800,
    borderRadius: radii[500],
    backgroundColor: colors.graphicBackgroundDefault,
  },
  sorry: { color: colors.brandPrimary },
  reason: { color: colors.textBody2 },
}));
