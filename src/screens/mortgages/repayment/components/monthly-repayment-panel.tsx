/*
 * Shows what the mortgage costs: the monthly repayment, the total interest, the total repaid and a
 * slider for the term. It holds no state and does one sum of its own, the interest. Slider steps
 * go up to the screen, which sends back new figures through the props, while the end of a slide is
 * reported separately so that it can be stored. The button and the partner banner below both lead
 * to the broker through one callback.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Column, Row } from '@/design-system/layout';
import { Pressable } from '@/design-system/pressable';
import { Separator } from '@/design-system/separator';
import { Slider } from '@/design-system/slider';
import { getFontScale, Text } from '@/design-system/text';
import { InPartnershipWithNusk } from '@/features/property/broker';
import {
  formatExactPrice,
  formatYears,
  LONGEST_MORTGAGE_TERM,
  RepaymentBasis,
} from '@/features/property/mortgage';

import { Card } from '../../components/card';
import type { FormValues } from '../form-values';
import { CardTitle, Hint } from './texts';

const MORTGAGE_TERM = 'Mortgage term';
/** Of "£1,168,500", which a narrow phone with large text would break in two. */
const MILLIONS_WIDTH = 115;

/**
 * The home's value is left out because no figure on this panel depends on it. The mortgage amount
 * may be a number or text, as in the form.
 */
type Props = Omit<FormValues, 'homeValue'> & {
  monthlyRepaymentValue: number;
  totalRepaid: number;
  onSliderChange: (years: number) => void;
  onSlidingComplete: (years: number) => void;
  onMortgageOptionsTap: () => void;
};

/**
 * The props not picked out by name are gathered in figures and handed whole to RepaymentBasis,
 * which words the sentence on what the result is based on.
 */
export function MonthlyRepaymentPanel({
  monthlyRepaymentValue,
  totalRepaid,
  onSliderChange,
  onSlidingComplete,
  onMortgageOptionsTap,
  ...figures
}: Props) {
  const { mortgageAmount, loanTerm } = figures;

  // Interest is what is repaid beyond the loan: 397,800 repaid on a mortgage of 250,000 gives
  // 147,800. Number() is needed because an edited amount arrives as text.
  return (
    <Card>
      <View>
        <CardTitle>Monthly repayment</CardTitle>
        <Text accessibilityLiveRegion="polite" fontGroup="grill" fontFamily="displayBold">
          {formatExactPrice(monthlyRepaymentValue)}
        </Text>
        <RepaymentBasis {...figures} />
      </View>
      <Separator withMargin={false} />
      <Row wrap gap="S400">
        <Total
          amount={totalRepaid - Number(mortgageAmount)}
          caption={`Total interest over ${loanTerm} year term`}
        />
        <Total amount={totalRepaid} caption={`Total repaid over ${loanTerm} year term`} />
      </Row>
      <View style={styles.term}>
        <Row justify="space-between" gap="S400">
          <Text fontFamily="bodySemiBold">{MORTGAGE_TERM}</Text>
          <Text align="right">{formatYears(loanTerm)}</Text>
        </Row>
        <Slider
          testID="loanTermSlider"
          accessibilityLabel={MORTGAGE_TERM}
          min={1}
          max={LONGEST_MORTGAGE_TERM}
          value={loanTerm}
          valueText={formatYears(loanTerm)}
          onChange={onSliderChange}
          onComplete={onSlidingComplete}
        />
        <Hint>
          Use the slider above to see how the term impacts your repayment and the total interest payable.
        </Hint>
      </View>
      <Separator withMargin={false} />
      <Column gap="S200">
        <Text fontFamily="bodySemiBold">Discover the best deals currently available to you.</Text>
        <Text>{"We've partnered with Nusk, an award-winning mortgage broker."}</Text>
        <Text>Their experts provide free advice and compare 1000s of products from over 70 lenders.</Text>
      </Column>
      <Button testID="mortgageOptionsButton" onPress={onMortgageOptionsTap}>
        See my mortgage options
      </Button>
      <Pressable testID="nuskAdPressable" role="button" onPress={onMortgageOptionsTap} style={styles.partner}>
        <InPartnershipWithNusk />
      </Pressable>
    </Card>
  );
}

/**
 * Being accessible as a whole, the amount and its caption are read out together. The basis grows
 * with the reader's font size, 115 at a scale of 1 and 172.5 at 1.5, so the two totals wrap onto
 * separate lines when they no longer fit side by side.
 */
function Total({ amount, caption }: { amount: number; caption: string }) {
  return (
    <Column accessible style={[styles.total, { flexBasis: MILLIONS_WIDTH * getFontScale() }]}>
      <Text fontGroup="mug" fontFamily="bodySemiBold">
        {formatExactPrice(amount)}
      </Text>
      <Hint>{caption}</Hint>
    </Column>
  );
}

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  total: { flexGrow: 1 },
  term: { padding: space.S400, borderRadius: radii[400], backgroundColor: colors.brandPrimaryT4 },
  partner: { alignSelf: 'center' },
}));
