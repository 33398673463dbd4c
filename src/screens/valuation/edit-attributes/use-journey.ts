import { useState } from 'react';

import { hasFormChanged, validateEditAttributes, type Field, type FormState, type StepProps } from './form';

export const STEP_INITIAL_SCREEN = 0;
export const STEP_EDIT_ATTRIBUTES = 1;
export const STEP_INTENT_CAPTURE = 2;
export const STEP_FINAL_SUBMISSION = 3;

const REQUIRED_FIELDS: Record<number, Field[]> = {
  [STEP_INTENT_CAPTURE]: ['reason', 'reasonUpdatingNow', 'sellIntent'],
  [STEP_FINAL_SUBMISSION]: [
    'hasHomeownerConsent',
    'hasUnderstandEstimateConstent',
    'hasUnderstandLimitConsent',
  ],
};

const ATTRIBUTE_ERRORS = {
  unchanged: 'Update your property details to continue',
  invalid: 'Please fill out all required fields correctly',
};

/** `initialFormState` follows the server's record, also while the form is open. */
export function useJourney(initialFormState: FormState) {
  const [step, setStep] = useState(STEP_INITIAL_SCREEN);
  const [changes, setChanges] = useState<Partial<FormState>>({});
  const formState = { ...initialFormState, ...changes };
  const [errors, setErrors] = useState<StepProps['errors']>({});
  const [refusal, setRefusal] = useState<keyof typeof ATTRIBUTE_ERRORS>();
  const hasValidValues = validateEditAttributes(formState);

  const updateFormState: StepProps['updateFormState'] = (field, value) => {
    setChanges((earlier) => ({ ...earlier, [field]: value }));
    setErrors((shown) => ({ ...shown, [field]: undefined }));
    if (refusal === 'unchanged') setRefusal(undefined);
  };

  /** Shows what the current step lacks, and answers whether it is complete. */
  function checkStep(): boolean {
    if (step === STEP_EDIT_ATTRIBUTES) {
      const hasChanges = hasFormChanged(formState, initialFormState);
      if (hasChanges && hasValidValues) return true;
      setRefusal(hasChanges ? 'invalid' : 'unchanged');
      return false;
    }
    const missing = REQUIRED_FIELDS[step]?.filter((field) => !formState[field]) ?? [];
    setErrors(Object.fromEntries(missing.map((field) => [field, 'This field is required'])));
    return missing.length === 0;
  }

  const isMended = refusal === 'invalid' && hasValidValues;
  const attributeError = refusal && !isMended ? ATTRIBUTE_ERRORS[refusal] : undefined;

  return { step, setStep, checkStep, attributeError, changes, form: { formState, updateFormState, errors } };
}
