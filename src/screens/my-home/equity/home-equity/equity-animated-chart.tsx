import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { formatNumberWithComma } from '@/utils/format';

import { formatEquityAmount, getEquityPercentage } from '../figures';
import { Gauge } from './gauge';

type Props = {
  estimatedPrice: number;
  outstandingMortgage: number;
  calculatedEquity: number;
  editEquity: () => void;
};

export function EquityAnimatedChart({
  estimatedPrice,
  outstandingMortgage,
  calculatedEquity,
  editEquity,
}: Props) {
  const percentage = getEquityPercentage(calculatedEquity, estimatedPrice);

  return (
    <Column testID="equity-chart" gap="S500" padding="S400" style={styles.card}>
      <View style={styles.dial}>
        <View style={styles.ring}>
          <Gauge percentage={percentage} />
        </View>
        <Text fontGroup="fork">{`${formatNumberWithComma(percentage)}% equity`}</Text>
        <Text fontGroup="kettle" fontFamily="displayBold">
          {formatEquityAmount(calculatedEquity)}
        </Text>
        <Text fontGroup="spoon" align="center" style={styles.meaning}>
          {calculatedEquity < 0
            ? 'Your equity is negative because your home is worth less than you owe'
            : 'This is how much you could put towards your next home'}
        </Text>
      </View>
      <Row gap="S400" style={styles.details}>
        <EntityDetails title="Property estimate" amount={estimatedPrice} />
        <EntityDetails title="Mortgage balance" amount={outstandingMortgage} />
      </Row>
      <Button variant="outlined" onPress={editEquity}>
        Edit my finances
      </Button>
    </Column>
  );
}

function EntityDetails({ title, amount }: { title: string; amount: number }) {
  return (
    <Column importantForAccessibility="no" flex={1} align="center">
      <Text fontGroup="fork">{title}</Text>
      <Text fontGroup="mug" fontFamily="bodySemiBold">
        {formatEquityAmount(amount)}
      </Text>
    </Column>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  card: { borderRadius: radii[500], backgroundColor: colors.graphicBackgroundDefault },
  dial: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: '100%',
    maxWidth: 350,
    height: 180,
    marginTop: space.S200,
  },
  // Exactly the view box's shape: any more room would show the circle's lower half.
  ring: { position: 'absolute', top: 0, width: '100%', aspectRatio: 2, overflow: 'hidden' },
  meaning: { maxWidth: 220 },
  details: { alignSelf: 'center', width: '100%', maxWidth: 370 },
}));
