import type { UseFormReturn } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { FormErrorLine, FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { Column } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { SignInTermsAndPolicy } from '@/features/account/consents';

import {
  generateFormDetails as COPY,
  generateFormValidationRules,
  oneTimePasscodeTestID as TEST_ID,
  type PasscodeForm,
} from '../form';

type Props = {
  methods: UseFormReturn<PasscodeForm>;
  onSend: (form: PasscodeForm) => Promise<void>;
  isSending: boolean;
  errorMessage: string;
  onUsePasswordClick: () => void;
  testID: string;
};

export function GenerateOneTimePasscodeStep({
  methods,
  onSend,
  isSending,
  errorMessage,
  onUsePasswordClick,
  testID,
}: Props) {
  const submit = useSubmit(methods, onSend);

  return (
    <Column testID={testID} gap="S400">
      <ReplayMask>
        <FormTextInput
          name="email"
          control={methods.control}
          rules={generateFormValidationRules}
          isEmail
          label={COPY.emailLabel}
          autoComplete="username"
          returnKeyType="send"
          onSubmitEditing={submit}
          testID={TEST_ID.emailInput}
          inputProps={{ testID: TEST_ID.nativeEmailInput }}
        />
        <FormErrorLine control={methods.control} message={errorMessage} />
      </ReplayMask>
      <Button
        testID={TEST_ID.generateOtpButton}
        loading={isSending}
        accessibilityLabel={COPY.sendButton}
        accessibilityHint="Sends the user a one-time passcode to the email supplied"
        onPress={submit}
      >
        {COPY.sendButton}
      </Button>
      <Button
        testID={TEST_ID.usePasswordButton}
        variant="outlined"
        disabled={isSending}
        accessibilityLabel={COPY.passwordButton}
        accessibilityHint="Displays the email and password forms for the user to authenticate with"
        onPress={onUsePasswordClick}
      >
        {COPY.passwordButton}
      </Button>
      <SignInTermsAndPolicy testID={TEST_ID.termsAndPrivacy} />
    </Column>
  );
}
