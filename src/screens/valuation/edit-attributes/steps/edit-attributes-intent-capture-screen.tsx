import { ErrorLine } from '@/design-system/error-line';
import { Column } from '@/design-system/layout';
import { RadioList } from '@/design-system/radio-button';
import { Text } from '@/design-system/text';

import { YesNoToggle } from '../../components/yes-no-toggle';
import type { StepProps } from '../form';

const REASONS = [
  {
    field: 'reasonUpdatingNow',
    question: 'Why are you updating these details now?',
    options: [
      { value: 'property_has_changed', label: 'The property has changed', testID: 'reasonUpdatingNow-0' },
      {
        value: 'details_always_been_wrong',
        label: 'The details have always been wrong',
        testID: 'reasonUpdatingNow-1',
      },
    ],
  },
  {
    field: 'reason',
    question: 'What is the main reason for editing your property details?',
    options: [
      {
        value: 'want_accurate_details',
        label: "I want my property's details to be accurate",
        testID: 'mainReason-0',
      },
      {
        value: 'want_accurate_estimate',
        label: "I want my property's estimate to be accurate",
        testID: 'mainReason-1',
      },
    ],
  },
] as const;

const SELL_QUESTION = 'Are you considering selling your home in the next 12 months?';
const SELL_INTENT = { yes: 'sell_intent_yes', no: 'sell_intent_no' };

export function EditAttributesIntentCaptureScreen({ formState, updateFormState, errors }: StepProps) {
  const sellAnswer = (['yes', 'no'] as const).find((answer) => SELL_INTENT[answer] === formState.sellIntent);

  return (
    <>
      {REASONS.map(({ field, question, options }, index) => (
        <Column key={field}>
          <Text isReadNext={index === 0} fontFamily="bodySemiBold">
            {question}
          </Text>
          <RadioList<string>
            question={question}
            options={options}
            value={formState[field]}
            onSelect={(reason) => updateFormState(field, reason)}
          />
          <ErrorLine message={errors[field]} />
        </Column>
      ))}
      <Column gap="S300">
        <Text fontFamily="bodySemiBold">{SELL_QUESTION}</Text>
        <YesNoToggle
          testID="sellIntent"
          question={SELL_QUESTION}
          value={sellAnswer}
          onSelect={(answer) => updateFormState('sellIntent', SELL_INTENT[answer])}
        />
        <ErrorLine message={errors.sellIntent} />
      </Column>
    </>
  );
}
