import { useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native-unistyles';

import { FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { Column } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { tidyPhoneNumber } from '@/utils/tidy';
import { isValidEmail, isValidFullName, isValidPhoneNumber } from '@/utils/validation';

import { NextButton, RadioGroup } from '../components/step-pieces';
import {
  CONTACT_PREFERENCE_EVENT_LABEL,
  CONTACT_TIME_PREFERENCE_EVENT_LABEL,
  getPlanTaxonomy,
  trackFormStep,
} from '../events';
import { contactItems, INVALID_EMAIL, type AgentValuationFormValues } from '../form';

const validationRules = {
  fullName: {
    required: 'Please enter your full name',
    validate: (text: string) => isValidFullName(text) || 'Please enter your full name',
  },
  email: {
    required: 'Please enter an email address',
    validate: (text: string) => isValidEmail(text) || INVALID_EMAIL,
  },
  telephoneNumber: {
    required: 'Please enter a phone number',
    validate: (text: string) =>
      isValidPhoneNumber(tidyPhoneNumber(text)) || 'Please enter a valid phone number',
  },
  message: { maxLength: { value: 400, message: 'Information must be no longer than 400 characters.' } },
};

export function StepUserDetails({ onNext }: { onNext: () => void }) {
  const form = useFormContext<AgentValuationFormValues>();
  const { control } = form;

  function onSubmitDetails(values: AgentValuationFormValues) {
    trackFormStep(CONTACT_PREFERENCE_EVENT_LABEL[values.contact], getPlanTaxonomy(values));
    trackFormStep(CONTACT_TIME_PREFERENCE_EVENT_LABEL[values.time], getPlanTaxonomy(values));
    onNext();
  }

  const handleNext = useSubmit(form, onSubmitDetails);

  return (
    <Column gap="S400">
      <ReplayMask style={styles.fields}>
        <FormTextInput
          control={control}
          name="fullName"
          rules={validationRules.fullName}
          label="Full name"
          placeholder="e.g. John Smith"
          autoCapitalize="words"
          autoComplete="name"
        />
        <FormTextInput
          control={control}
          name="email"
          rules={validationRules.email}
          isEmail
          label="Email address"
          placeholder="e.g. john.smith@example.com"
        />
        <FormTextInput
          control={control}
          name="telephoneNumber"
          rules={validationRules.telephoneNumber}
          label="Telephone number"
          placeholder="e.g. 02079460354"
          autoComplete="tel"
          keyboardType="phone-pad"
        />
        <FormTextInput
          control={control}
          name="message"
          rules={validationRules.message}
          label="Message (optional)"
          placeholder="Please enter any additional information about your property"
          returnKeyType="default"
          multiline
        />
      </ReplayMask>
      <RadioGroup name="contact" label="Best way to contact you (optional)" items={contactItems.type} />
      <RadioGroup name="time" label="Best time to contact you (optional)" items={contactItems.time} />
      <NextButton onPress={handleNext} />
    </Column>
  );
}

const styles = StyleSheet.create(({ space }) => ({ fields: { gap: space.S200 } }));
