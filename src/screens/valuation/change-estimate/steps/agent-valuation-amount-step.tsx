import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { AmountInput } from '@/design-system/amount-input';
import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { showFirstError } from '@/design-system/shown-errors';
import { useSave } from '@/features/common/saving';
import { INVALID_AMOUNT, readAmount } from '@/utils/format';

import { TRY_AGAIN_MESSAGE } from '../../components/states';
import { QuestionLayout } from '../../question-set';
import type { ChangeEstimateFormValues } from '../flow';
import { saveAgentValuation } from '../saves';

/** Returns 0 for a missing or invalid amount, as no home is worth that. */
function toPounds(text: string): number {
  const amount = readAmount(text);
  return typeof amount === 'number' ? amount : 0;
}

export function AgentValuationAmountStep({ uprn, onSaved }: { uprn: string; onSaved: () => void }) {
  const { getValues, setValue } = useFormContext<ChangeEstimateFormValues>();
  const [text, setText] = useState(() => String(getValues('agentValuationAmount') || ''));
  const [hasAmountError, setHasAmountError] = useState(false);
  const amount = toPounds(text);
  // "250k" is no amount, and a press on "Next" says so.
  const hasDigits = /[1-9]/.test(text);
  const {
    save,
    isSaving: isSubmitting,
    failure,
  } = useSave(() => saveAgentValuation(uprn, amount), { next: onSaved, explain: () => TRY_AGAIN_MESSAGE });

  function handleChangeText(typed: string) {
    const pounds = toPounds(typed);
    setText(typed);
    setValue('agentValuationAmount', pounds);
    if (pounds > 0) setHasAmountError(false);
  }

  function handleNext() {
    if (amount > 0) {
      save();
    } else {
      // The field shows its error only once it has lost the focus.
      Keyboard.dismiss();
      setHasAmountError(true);
      showFirstError();
    }
  }

  return (
    <QuestionLayout
      heading="Lovely stuff! What was their valuation estimate?"
      description="You can choose to use your agent valuation estimate in My Home. This won’t impact the value of your Quarvo estimate."
      footer={
        <>
          <ErrorLine align="center" message={failure} typed={text} />
          <Button loading={isSubmitting} disabled={isSubmitting || !hasDigits} onPress={handleNext}>
            {isSubmitting ? 'Generating estimate...' : 'Next'}
          </Button>
        </>
      }
    >
      <AmountInput
        label="Valuation amount"
        inputProps={{ testID: 'agent-valuation-amount-input', prefix: '£' }}
        returnKeyType="done"
        value={text}
        editable={!isSubmitting}
        onChangeText={handleChangeText}
        onSubmitEditing={handleNext}
        error={hasAmountError}
        helperText={INVALID_AMOUNT}
      />
    </QuestionLayout>
  );
}
