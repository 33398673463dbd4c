import { useReducer } from 'react';

import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';
import { formatExactPrice, readRepaymentData, RepaymentBasis } from '@/features/property/mortgage';
import { SCREEN, useAppNavigation } from '@/navigation';
import { trackEvent } from '@/services/analytics';
import { useLastUserId } from '@/services/current-user';

import { SectionCard } from '../../components/section-card';
import { CardAmount, CardLink, CardTitle } from './card-parts';
import { toModuleShown } from './events';

const TEST_ID = 'repayment-calculator';
const TIPS = [
  'Know what your mortgage could cost you each month',
  'Understand what you can potentially afford',
  'See how a rate change might affect your repayments',
];

/** The record keeps its figures as they were typed. All are 0 until one has been stored. */
function readFigures(uprn: string, userId?: number) {
  const stored = readRepaymentData(uprn, userId);
  return {
    homeValue: Math.trunc(Number(stored?.homeValue ?? 0)),
    mortgageAmount: Math.trunc(Number(stored?.mortgageAmount ?? 0)),
    loanTerm: Math.trunc(Number(stored?.loanTerm ?? 0)),
    interestRate: Number(stored?.interestRate ?? 0),
    monthlyRepayment: stored?.calculatedMonthlyRepayment ?? 0,
  };
}

/** The repayment last worked out for a home. */
export function RepaymentCalculator({ uprn }: { uprn: string }) {
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const userId = useLastUserId();
  const [, readAgain] = useReducer((count: number) => count + 1, 0);
  const { homeValue, monthlyRepayment, ...basis } = readFigures(uprn, userId);
  const hasBasis = monthlyRepayment !== 0 && Object.values(basis).every(Boolean);

  function openCalculator() {
    trackEvent(toModuleShown('repayment_calculator'));
    navigation.navigate(SCREEN.REPAYMENT_CALCULATOR, {
      uprn,
      existingHomeValue: String(homeValue),
      existingMortgageAmount: String(basis.mortgageAmount),
      existingLoanTerm: String(basis.loanTerm),
      existingInterestRate: String(basis.interestRate),
      existingMonthlyRepayment: String(monthlyRepayment),
      onRepaymentCalculatorClose: readAgain,
    });
  }

  return (
    <SectionCard variant="outlined" testID={TEST_ID}>
      <Column gap="S100">
        <CardTitle title="Monthly repayment">
          <CardLink
            accessibilityLabel="Edit monthly repayment"
            accessibilityHint="opens the repayment calculator to edit the values"
            onPress={openCalculator}
          >
            Edit
          </CardLink>
        </CardTitle>
        <CardAmount amount={monthlyRepayment ? formatExactPrice(monthlyRepayment) : undefined} />
        {hasBasis && <RepaymentBasis {...basis} />}
      </Column>
      <Column gap="S200">
        {TIPS.map((tip) => (
          <Row key={tip} gap="S200">
            <Icon name="tick" color={colors.brandPrimary} />
            <Column flex={1}>
              <Text>{tip}</Text>
            </Column>
          </Row>
        ))}
      </Column>
      <Text>Explore different mortgage amounts and terms to suit you.</Text>
      <CardLink
        accessibilityHint="opens the repayment calculator to check the repayments"
        onPress={openCalculator}
      >
        Check my repayments
      </CardLink>
    </SectionCard>
  );
}
