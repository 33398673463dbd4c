/*
 * Collects the figures for the calculation: home value, mortgage amount, interest rate and term.
 * The three typed fields are bound to the form through control and validated by the rules here,
 * whereas the term is a dropdown that reports through onTermChange. The values prop holds the
 * cleaned figures and drives the dropdown's selection and the typical rate, which follows the
 * typing without a press of the button.
 */
import { useState } from 'react';
import type { Control } from 'react-hook-form';
import { View } from 'react-native';

import { Button } from '@/design-system/button';
import { FormTextInput } from '@/design-system/form-text-input';
import { Icon } from '@/design-system/icon';
import { Column, Row } from '@/design-system/layout';
import { Link } from '@/design-system/link';
import { Logo } from '@/design-system/logo';
import { useTheme } from '@/design-system/theme';
import {
  calculateInterestRateForLtv,
  calculateLtvRatio,
  getMortgageTermOptions,
  isValidNumber,
  type Figure,
} from '@/features/property/mortgage';
import { GenericDropdownFormInput } from '@/features/search/filters';
import { readAmount } from '@/utils/format';
import { tidyNumber } from '@/utils/tidy';

import { Card } from '../../components/card';
import type { FormValues } from '../form-values';
import { CardTitle, Hint } from './texts';

const TERM_OPTIONS = getMortgageTermOptions();
const INVALID = 'Please enter a valid number';
/**
 * The rule accepts what readAmount can turn into a number, so "£250,000" passes and "250k" gives
 * the message. Validation returns true or the text to show.
 */
const POUNDS = {
  rules: { validate: (value: Figure) => typeof readAmount(String(value)) === 'number' || INVALID },
  keyboardType: 'number-pad',
  inputProps: { prefix: '£' },
} as const;
/**
 * Checked without readAmount, since a rate is not cleaned of pound signs and commas. A rate of 0
 * is accepted.
 */
const PERCENT = {
  rules: { validate: (value: Figure) => isValidNumber(value) || INVALID },
  keyboardType: 'decimal-pad',
  inputProps: { suffix: '%' },
} as const;

/**
 * The control and the values differ on purpose: the control keeps "£250,000" as typed, while
 * values has "250000", or NaN for text that is no amount.
 */
type Props = {
  control: Control<FormValues>;
  values: FormValues;
  onTermChange: (years: number) => void;
  onLinkTap: () => void;
  onCalculatePress: () => void;
};

export function RepaymentForm({ control, values, onTermChange, onLinkTap, onCalculatePress }: Props) {
  const { colors } = useTheme();
  const [isTermOpen, setIsTermOpen] = useState(false);

  // Props shared by the typed fields. The name is limited to these three because loanTerm has to
  // stay a number, and typing would turn it into text.
  const numberField = (name: 'homeValue' | 'mortgageAmount' | 'interestRate') => ({
    name,
    control,
    // Typing replaces the figure that was there, which may be a 0.
    selectTextOnFocus: true,
    // Is shown while the form holds a number instead of text.
    defaultValue: String(values[name]),
    tidy: tidyNumber,
  });

  // The dropdown works with strings, so the term is converted on the way in and back to a number
  // on the way out. As its selection comes from values, it also follows the slider in the results.
  return (
    <Card>
      <Row align="center" gap="S200">
        <Icon name="filters" color={colors.brandPrimary} />
        <CardTitle>Your details</CardTitle>
      </Row>
      <View>
        <FormTextInput {...numberField('homeValue')} {...POUNDS} label="Your home's estimated value" />
        <Hint>
          Not sure? Get an{' '}
          <Link
            underline
            fontGroup="fork"
            accessibilityHint="navigates to agent valuation screen"
            onPress={onLinkTap}
          >
            instant valuation
          </Link>
        </Hint>
      </View>
      <View>
        <FormTextInput {...numberField('mortgageAmount')} {...POUNDS} label="Mortgage amount" />
        <Hint>{"You can estimate if you're unsure"}</Hint>
      </View>
      <View>
        <FormTextInput {...numberField('interestRate')} {...PERCENT} label="Interest rate" />
        <TypicalRate {...values} />
      </View>
      <Column gap="S200">
        <GenericDropdownFormInput
          label="Mortgage term"
          isLabelBold
          options={TERM_OPTIONS}
          selectedValue={String(values.loanTerm)}
          onValueChange={({ value }) => onTermChange(Number(value))}
          isOpen={isTermOpen}
          onPress={() => setIsTermOpen(!isTermOpen)}
        />
        <Hint>You can amend your mortgage term later to see how it impacts your repayments.</Hint>
      </Column>
      <Button onPress={onCalculatePress}>Crunch the numbers</Button>
    </Card>
  );
}

/**
 * Suggests a rate without filling it in; the calculation keeps the one in the field. A home of
 * 300,000 with a mortgage of 250,000 has a ratio of 83.3, shown as 83%.
 */
function TypicalRate({ homeValue, mortgageAmount }: FormValues) {
  const ratio = calculateLtvRatio(homeValue, mortgageAmount);
  // Without a usable ratio, as with a mortgage of 0, there is no rate to quote and the whole note
  // is left out.
  if (ratio === undefined) return null;

  return (
    <Column gap="S100">
      <Hint>
        The current typical interest rate for a mortgage at your loan-to-value ratio ({Math.round(ratio)}%) is{' '}
        <Hint fontFamily="bodySemiBold">{calculateInterestRateForLtv(homeValue, mortgageAmount)}%.</Hint>
      </Hint>
      <Row align="center" gap="S200">
        <Hint>Powered by</Hint>
        <Logo name="nuskLogo" width={60} height={18} />
      </Row>
    </Column>
  );
}
