import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { Container, Screen } from '@/design-system/screen';
import { MAX_AMOUNT, MortgageCalculator } from '@/features/property/mortgage';
import type { SCREEN, ScreenProps } from '@/navigation';

const DEFAULT_PRICE = 270_000;

export function MortgageCalculatorScreen({ route }: ScreenProps<typeof SCREEN.MORTGAGE_CALCULATOR>) {
  const asked = route.params?.price;
  // A link may name any number.
  const price = asked !== undefined && asked >= 0 && asked <= MAX_AMOUNT ? asked : DEFAULT_PRICE;
  const { bottom } = useSafeAreaInsets();

  return (
    <Screen preset="scroll">
      <Container style={styles.column(bottom)}>
        <MortgageCalculator key={price} price={price} />
      </Container>
    </Screen>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  column: (inset: number) => ({ paddingHorizontal: space.S300, paddingBottom: inset }),
}));
