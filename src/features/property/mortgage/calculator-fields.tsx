import { memo, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native-unistyles';

import { AmountInput } from '@/design-system/amount-input';
import { Column, Row } from '@/design-system/layout';
import { Picker } from '@/design-system/picker';
import { Text } from '@/design-system/text';
import { TEXT_INPUT_HEIGHT, TextInput } from '@/design-system/text-input';
import { groupDigits } from '@/utils/format';
import { tidyNumber } from '@/utils/tidy';

import {
  getTermOptions,
  type CalculatorConfig,
  type CalculatorType,
  type FieldTexts,
  type TermOption,
} from './calculator-config';
import { TEST_IDS } from './test-ids';
import type { CalculatorFigures } from './use-calculator-figures';

const TERM_OPTIONS = getTermOptions();
const MAX_MONEY_LENGTH = 12;
const MAX_RATE_LENGTH = 7;

type Props = { type: CalculatorType; fields: CalculatorConfig['fields']; figures: CalculatorFigures };

export function CalculatorFields({ type, fields, figures }: Props) {
  return (
    <Column gap="S200">
      {/* Without a result, one of the fields has a message below it. */}
      <Row align={figures.result === undefined ? 'flex-start' : 'flex-end'} gap="S300">
        <MoneyField
          {...fields.price}
          testID={TEST_IDS.mortgageCalculatorPrice}
          amount={figures.price}
          onChange={figures.onPriceChange}
        />
        {type === 'remortgage' ? (
          <MoneyField
            {...fields.loan}
            testID={TEST_IDS.mortgageCalculatorLoan}
            labelTestID={TEST_IDS.mortgageCalculatorLoanLabel}
            percentage={figures.percentage}
            amount={figures.loan}
            onChange={figures.onLoanChange}
          />
        ) : (
          <MoneyField
            {...fields.deposit}
            testID={TEST_IDS.mortgageCalculatorDeposit}
            labelTestID={TEST_IDS.mortgageCalculatorDepositLabel}
            percentage={type === 'rent' ? undefined : figures.percentage}
            amount={figures.deposit}
            onChange={figures.onDepositChange}
          />
        )}
      </Row>
      <Row align="flex-end" gap="S300">
        <TermField label={fields.term.label} term={figures.term} onChange={figures.onRepaymentTermChange} />
        <RateField {...fields.rate} figures={figures} />
      </Row>
    </Column>
  );
}

type FieldProps = { label: string | null; labelTestID?: string; children: ReactNode };

function Field({ label, labelTestID, children }: FieldProps) {
  return (
    <Column flex={1}>
      <Text testID={labelTestID} fontGroup="fork" fontFamily="bodySemiBold">
        {label}
      </Text>
      {children}
    </Column>
  );
}

const formatPounds = (amount: string) => `£${groupDigits(amount || '0')}`;

type MoneyFieldProps = FieldTexts & {
  amount: string;
  /** The amount's share of the price, where both are known. */
  percentage?: number;
  onChange: (text: string) => void;
  testID: string;
  labelTestID?: string;
};

function MoneyField({
  label,
  placeholder,
  amount,
  percentage,
  onChange,
  testID,
  labelTestID,
}: MoneyFieldProps) {
  const caption = percentage === undefined ? label : `${label} (${percentage}%)`;

  return (
    <Field label={caption} labelTestID={labelTestID}>
      <AmountInput
        inputProps={{ testID }}
        accessibilityLabel={caption ?? undefined}
        placeholder={placeholder ?? undefined}
        maxLength={MAX_MONEY_LENGTH}
        value={amount}
        format={formatPounds}
        onChangeText={onChange}
      />
    </Field>
  );
}

type TermFieldProps = { label: string | null; term: TermOption; onChange: (term: TermOption) => void };

/** Memoised, so that a key pressed in another field does not draw the 35 options again. */
const TermField = memo(function TermField({ label, term, onChange }: TermFieldProps) {
  return (
    <Field label={label} labelTestID={TEST_IDS.mortgageCalculatorRepayment}>
      <Picker
        pickerData={TERM_OPTIONS}
        value={term.value}
        onValueSelected={onChange}
        accessibilityLabel={label ?? undefined}
        androidContainerStyle={styles.picker}
      />
    </Field>
  );
});

function RateField({ label, placeholder, figures }: FieldTexts & { figures: CalculatorFigures }) {
  // Dropping the "%" on focus would undo the selection that the Tab key makes, so it is made again.
  const [isSelected, setIsSelected] = useState(false);

  return (
    <Field label={label}>
      <TextInput
        inputProps={{ testID: TEST_IDS.mortgageCalculatorInterest }}
        accessibilityLabel={label ?? undefined}
        placeholder={placeholder ?? undefined}
        keyboardType="decimal-pad"
        tidy={tidyNumber}
        maxLength={MAX_RATE_LENGTH}
        value={figures.rateText}
        selection={isSelected ? { start: 0, end: figures.rateText.length } : undefined}
        onSelectionChange={() => setIsSelected(false)}
        onChangeText={(text) => {
          setIsSelected(false);
          figures.onInterestRateChange(text);
        }}
        onFocus={() => {
          setIsSelected(true);
          figures.onInterestRateFocus();
        }}
        onBlur={() => {
          setIsSelected(false);
          figures.onInterestRateBlur();
        }}
      />
    </Field>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  // The picker's own frame is higher than the input beside it.
  picker: {
    height: TEXT_INPUT_HEIGHT + 2 * borderWidths[100],
    justifyContent: 'center',
    marginVertical: space.S100,
    paddingHorizontal: space.S200,
    borderWidth: borderWidths[100],
    borderColor: colors.inputBorderDefault,
    borderRadius: radii[300],
    backgroundColor: colors.inputBackgroundDefault,
  },
}));
