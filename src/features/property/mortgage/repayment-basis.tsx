import { Text, type TextProps } from '@/design-system/text';

import { formatExactPrice } from './calculator-maths';
import type { RepaymentFigures } from './repayment-data';

type Props = Omit<RepaymentFigures, 'homeValue'> & Pick<TextProps, 'fontGroup'>;

/** The sentence under a monthly repayment that says what it was worked out from. */
export function RepaymentBasis({ mortgageAmount, loanTerm, interestRate, fontGroup }: Props) {
  const strong = (text: string) => (
    <Text fontGroup={fontGroup} fontFamily="bodySemiBold">
      {text}
    </Text>
  );

  return (
    <Text fontGroup={fontGroup}>
      Based on a {strong(formatExactPrice(Number(mortgageAmount)))} mortgage on a{' '}
      {strong(`${loanTerm} year term`)} at a fixed {strong(`${interestRate}% interest rate.`)}
    </Text>
  );
}
