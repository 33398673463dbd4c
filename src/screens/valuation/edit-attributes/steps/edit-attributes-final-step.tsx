import { Text } from '@/design-system/text';

import { ConsentCheckbox, HOMEOWNER_STATEMENT } from '../../attributes/consent-checkbox';
import type { StepProps } from '../form';

const STATEMENTS = [
  {
    field: 'hasHomeownerConsent',
    label: HOMEOWNER_STATEMENT,
    accessibilityLabel: "I'm the legal homeowner",
    testID: 'legal-homeowner-checkbox',
  },
  {
    field: 'hasUnderstandEstimateConstent',
    label:
      'I understand that updating these details won’t have any immediate impact on my home’s estimate, but could impact it in the future.',
    accessibilityLabel: 'Impact on estimate consent',
    testID: 'no-immediate-effect-checkbox',
  },
  {
    field: 'hasUnderstandLimitConsent',
    label: 'I understand I will not be able to edit these details again for 90 days.',
    accessibilityLabel: 'Understand limit on changes',
    testID: 'edit-freeze-checkbox',
  },
] as const;

export function EditAttributesFinalStep({ formState, updateFormState, errors }: StepProps) {
  return (
    <>
      <Text isReadNext fontFamily="bodySemiBold">
        Please tick to confirm the following:
      </Text>
      {STATEMENTS.map(({ field, ...statement }) => (
        <ConsentCheckbox
          key={field}
          {...statement}
          value={formState[field]}
          onValueChange={(isTicked) => updateFormState(field, isTicked)}
          errorMessage={errors[field]}
        />
      ))}
    </>
  );
}
