import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { Button } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { FormTextInput } from '@/design-system/form-text-input';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { PASSCODE_INPUT_PROPS, PASSCODE_LENGTH, useResendCountdown } from '@/features/account/passcode';
import { openInTabs, SCREEN, type ScreenProps } from '@/navigation';
import { useSingleRun } from '@/utils/hooks';

import { Page } from '../page';
import {
  useSendChangeEmailAddressVerificationEmail,
  useVerifyChangedUserEmail,
} from './change-email-requests';

const RULES = {
  required: 'Please provide one-time passcode',
  validate: (otp: string) => otp.length === PASSCODE_LENGTH || 'Your passcode must be 6 characters',
};

export function AccountChangeEmailVerificationScreen({
  route,
  navigation,
}: ScreenProps<typeof SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN>) {
  const { oldEmail: email, newEmail } = route.params;
  // A field that has the focus hides its message, so a refused press must not focus it.
  const { control, handleSubmit } = useForm({
    mode: 'onBlur',
    shouldFocusError: false,
    defaultValues: { otp: '' },
  });
  const verifying = useVerifyChangedUserEmail();
  const sending = useSendChangeEmailAddressVerificationEmail();
  const countdown = useResendCountdown();

  const verify = useSingleRun(
    handleSubmit(async ({ otp }) => {
      const isChanged = await verifying.submit({ email, newEmail, passcode: otp });
      if (isChanged && navigation.isFocused()) openInTabs(SCREEN.ACCOUNT);
    }),
  );

  const resend = useSingleRun(async () => {
    if (await sending.submit({ email, newEmail })) countdown.restart();
  });

  function pressVerify() {
    Keyboard.dismiss();
    void verify();
  }

  return (
    <Page>
      <Text role="heading" fontGroup="plate" fontFamily="displayBold">
        Verify your new email address
      </Text>
      <ReplayMask>
        <Text>{'Check your email, we’ve sent a one-time passcode to: '}</Text>
        <Text fontFamily="bodySemiBold">{newEmail}</Text>
      </ReplayMask>
      <ReplayMask>
        <FormTextInput
          {...PASSCODE_INPUT_PROPS}
          name="otp"
          control={control}
          rules={RULES}
          label="Enter your one-time passcode"
          onSubmitEditing={pressVerify}
        />
      </ReplayMask>
      <Button loading={verifying.isSubmitting} onPress={pressVerify}>
        Verify
      </Button>
      <ErrorLine message={verifying.errorMessage} />
      <Text fontGroup="fork">It may take a few moments for your passcode to arrive to your inbox.</Text>
      <Button
        variant="outlined"
        disabled={countdown.isRunning}
        loading={sending.isSubmitting}
        onPress={resend}
      >
        {countdown.withSecondsLeft('Re-send email')}
      </Button>
      <ErrorLine message={sending.errorMessage} />
      <Text fontGroup="fork">Don’t see the email? Please remember to check your spam folder</Text>
    </Page>
  );
}
