import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';

import { AmountInput } from '@/design-system/amount-input';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { readAmount } from '@/utils/format';

import { Question, type StepProps } from './question';

const INCOME_HINT = 'Salary + any additional income, before tax';

/** The typed text, which starts as the stored amount, and the pounds that it makes. */
function useAmount(stored: number | null) {
  const [value, onChangeText] = useState(String(stored ?? ''));
  const amount = readAmount(value);
  return { pounds: typeof amount === 'number' ? amount : null, input: { value, onChangeText } };
}

function HintedAmount({ hint, ...props }: ComponentProps<typeof AmountInput> & { hint: string }) {
  const isZero = readAmount(props.value) === 0;

  return (
    <View>
      <AmountInput
        {...props}
        placeholder="0"
        inputProps={{ prefix: '£' }}
        error={isZero}
        helperText={isZero ? 'Please enter an amount above £0' : undefined}
      />
      <Text fontGroup="knife">{hint}</Text>
    </View>
  );
}

export function DepositAmountScreen({ formState, onNext }: StepProps) {
  const deposit = useAmount(formState.depositAmount);

  return (
    <Question
      question="How much deposit do you have saved?"
      description="The size of your deposit determines the type and number of mortgage deals available to you."
    >
      <Column gap="S500" marginTop="S100">
        <HintedAmount {...deposit.input} label="Deposit" hint="Include savings and house sale proceeds" />
        <Button disabled={!deposit.pounds} onPress={() => onNext({ depositAmount: deposit.pounds })}>
          Next
        </Button>
      </Column>
    </Question>
  );
}

export function AnnualIncomeScreen({ formState, onNext }: StepProps) {
  const isJoint = (formState.numberOfApplicants ?? 1) > 1;
  const first = useAmount(formState.annualIncome);
  const second = useAmount(formState.annualIncomeTwo);

  return (
    <Question
      question={isJoint ? "What's the annual income of each applicant?" : 'What is your total income?'}
      description="This will help to determine your maximum borrowing potential."
    >
      <Column gap="S500" marginTop="S100">
        {isJoint ? (
          [first, second].map(({ input }, index) => {
            const label = `Applicant ${index + 1}`;
            return (
              <HintedAmount
                {...input}
                key={label}
                label={label}
                accessibilityLabel={`${label} annual income`}
                hint={INCOME_HINT}
              />
            );
          })
        ) : (
          <HintedAmount {...first.input} label="Total annual income" hint={INCOME_HINT} />
        )}
        <Button
          disabled={!first.pounds || (isJoint && !second.pounds)}
          onPress={() =>
            onNext({ annualIncome: first.pounds, annualIncomeTwo: isJoint ? second.pounds : null })
          }
        >
          Next
        </Button>
      </Column>
    </Question>
  );
}
