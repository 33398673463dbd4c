import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Icon } from '@/design-system/icon';
import { Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { getPriceChange } from '@/utils/format';
import { tryFormatDate } from '@/utils/format-date';

import type { EstimateChange } from './estimates';

type Props = { previousPeriodEstimateChange: EstimateChange; lastSaleEstimateChange: EstimateChange | null };

function sinceSale({ saleDate }: EstimateChange): string {
  const date = tryFormatDate(saleDate);
  return date ? `Since last sold - ${date}` : 'Since last sold';
}

/** The change since last month and, at a press, the change since the last sale. */
export function PriceEstimatesSwitch({ previousPeriodEstimateChange, lastSaleEstimateChange }: Props) {
  const [showsMonth, setShowsMonth] = useState(true);
  const saleChange = showsMonth ? null : lastSaleEstimateChange;

  return (
    <Pressable
      testID="price-estimate-swtch"
      role="button"
      disabled={!lastSaleEstimateChange}
      onPress={() => setShowsMonth(!showsMonth)}
      style={styles.frame}
    >
      <Text testID="price-estimate-change" fontGroup="fork" fontFamily="bodySemiBold" style={styles.change}>
        {getPriceChange(saleChange ?? previousPeriodEstimateChange)}
      </Text>
      <Row align="center" gap="S200">
        <Text testID="price-estimate-last-estimate-change-date" fontGroup="fork">
          {saleChange ? sinceSale(saleChange) : 'Since last month'}
        </Text>
        {lastSaleEstimateChange && (
          <View testID="price-estimate-switch-icon">
            <Icon name="arrowUp" size={sizes.S100} />
            <Icon name="arrowDown" size={sizes.S100} />
          </View>
        )}
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  frame: { alignItems: 'center', gap: space.S100 },
  change: { color: colors.brandPrimary },
}));
