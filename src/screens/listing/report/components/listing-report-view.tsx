import { useState } from 'react';
import { useController, useForm, useWatch, type Control } from 'react-hook-form';
import { View } from 'react-native';

import { Button } from '@/design-system/button';
import { Checkbox } from '@/design-system/checkbox';
import { FormErrorLine, FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { Column } from '@/design-system/layout';
import { Picker } from '@/design-system/picker';
import { ReplayMask } from '@/design-system/replay-mask';
import { showFirstError } from '@/design-system/shown-errors';
import { Text } from '@/design-system/text';

import {
  initialFormState,
  MAX_DESCRIPTION_LENGTH,
  NATURE_OF_REPORT,
  RELATIONSHIP_TO_PROPERTY,
  RULES,
  type ReportOption,
  type ReportValues,
} from '../report-form';
import { VerificationWindow } from './verification-window';

type Props = {
  isSubmitting: boolean;
  errorMessage?: string;
  onSubmitReportListing: (values: ReportValues, captchaToken: string) => void;
  onLeave: () => void;
};

export function ListingReportView({ isSubmitting, errorMessage, onSubmitReportListing, onLeave }: Props) {
  const form = useForm({ defaultValues: initialFormState, shouldFocusError: false });
  const { control } = form;
  const { field: confirm } = useController({ name: 'confirm', control });
  const [isVerifying, setIsVerifying] = useState(false);

  const verify = useSubmit(form, () => setIsVerifying(true));

  /** A token is good for one attempt. */
  function sendReport(captchaToken: string) {
    setIsVerifying(false);
    void form.handleSubmit((values) => onSubmitReportListing(values, captchaToken), showFirstError)();
  }

  return (
    <Column gap="S400">
      <ReplayMask>
        <TextFields control={control} />
      </ReplayMask>
      <OptionField
        testID="relationship-picker"
        control={control}
        name="senderRelationshipStatus"
        label="Relationship to property"
        options={RELATIONSHIP_TO_PROPERTY}
      />
      <OptionField
        testID="nature-picker"
        control={control}
        name="senderReportNature"
        label="Nature of report"
        options={NATURE_OF_REPORT}
      />
      <Checkbox
        testID="accept-terms-checkbox"
        label="I confirm that the information above is accurate and I accept the Quarvo Terms of Use."
        labelFontGroup="fork"
        value={confirm.value}
        onValueChange={confirm.onChange}
      />
      <Button disabled={!confirm.value} loading={isSubmitting} onPress={verify}>
        Report error
      </Button>
      <FormErrorLine control={control} message={errorMessage} />
      {isVerifying && <VerificationWindow onToken={sendReport} onClose={onLeave} />}
    </Column>
  );
}

type FieldProps = { control: Control<ReportValues> };

function TextFields({ control }: FieldProps) {
  return (
    <Column gap="S100">
      <FormTextInput
        control={control}
        name="name"
        rules={RULES.name}
        label="Contact name"
        placeholder="e.g. Alex Taylor"
        autoComplete="name"
        autoCapitalize="words"
      />
      <FormTextInput
        control={control}
        name="email"
        rules={RULES.email}
        isEmail
        label="Email address"
        placeholder="e.g. alex@example.com"
      />
      <View>
        <FormTextInput
          control={control}
          name="description"
          rules={RULES.description}
          label="Description of content issue"
          placeholder="Please provide as much information as possible ..."
          multiline
          returnKeyType="default"
        />
        <CharacterCount control={control} />
      </View>
    </Column>
  );
}

function CharacterCount({ control }: FieldProps) {
  const description = useWatch({ control, name: 'description' });

  return (
    <Text testID="description-character-count" fontGroup="fork" fontFamily="bodySemiBold" align="right">
      {`${description.trim().length}/${MAX_DESCRIPTION_LENGTH}`}
    </Text>
  );
}

type OptionFieldProps = FieldProps & {
  name: 'senderRelationshipStatus' | 'senderReportNature';
  label: string;
  options: readonly ReportOption[];
  testID: string;
};

function OptionField({ control, name, label, options, testID }: OptionFieldProps) {
  const { field, fieldState } = useController({ control, name, rules: RULES.option });

  return (
    <View>
      <Text testID={testID} fontFamily="bodySemiBold">
        {label}
      </Text>
      <Picker
        accessibilityLabel={label}
        pickerData={options}
        value={field.value.value}
        onValueSelected={field.onChange}
        error={fieldState.invalid}
        helperText={fieldState.error?.message}
      />
    </View>
  );
}
