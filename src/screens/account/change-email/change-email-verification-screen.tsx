/*
 * Takes the passcode that was sent to a new email address and submits it with the old and the new
 * address from the route. The form's rules check the passcode first, so a missing or short one
 * costs no request; success opens the Account tab, and a refusal is shown below the button.
 * Sending the passcode again is a request of its own, with its own failure message and a
 * countdown. It can end on the Account tab too, when the address turns out to have been changed
 * already.
 */
import { useForm } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { FormErrorLine, FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import {
  announceSentPasscode,
  PASSCODE_ERROR,
  PASSCODE_INPUT_PROPS,
  PASSCODE_LENGTH,
  PasscodeSentTo,
  ResendPasscode,
  useResendCountdown,
} from '@/features/account/passcode';
import { openInTabs, SCREEN, type ScreenProps } from '@/navigation';

import { Page } from '../page';
import { useResendPasscode, useVerifyChangedUserEmail } from './change-email-requests';

const RULES = {
  required: PASSCODE_ERROR.missing,
  // The comparison gives true for the right length; otherwise the message itself is the result,
  // which react-hook-form takes as the error. The 6 is written out, so it has to change along with
  // PASSCODE_LENGTH.
  validate: (otp: string) => otp.length === PASSCODE_LENGTH || 'Your passcode must be 6 characters',
};

export function AccountChangeEmailVerificationScreen({
  route,
}: ScreenProps<typeof SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN>) {
  const { oldEmail: email, newEmail } = route.params;
  // A field that has the focus hides its message, so a refused press must not focus it.
  const form = useForm({
    mode: 'onTouched',
    shouldFocusError: false,
    defaultValues: { otp: '' },
  });
  const openAccount = () => openInTabs(SCREEN.ACCOUNT);
  const verifying = useVerifyChangedUserEmail(openAccount);
  const countdown = useResendCountdown();
  // Tied to a send that succeeded: after a failed one the countdown does not start again, and the
  // user can retry at once.
  function handleSent() {
    countdown.restart();
    announceSentPasscode();
  }
  const sending = useResendPasscode({ onSent: handleSent, onChanged: openAccount });

  const verify = useSubmit(form, ({ otp }) => verifying.save({ email, newEmail, passcode: otp }));

  return (
    <Page>
      <Text role="heading" fontGroup="plate" fontFamily="displayBold">
        Verify your new email address
      </Text>
      <PasscodeSentTo email={newEmail} />
      <ReplayMask>
        <FormTextInput
          {...PASSCODE_INPUT_PROPS}
          name="otp"
          control={form.control}
          rules={RULES}
          onSubmitEditing={verify}
        />
      </ReplayMask>
      <Button loading={verifying.isSaving} onPress={verify}>
        Verify
      </Button>
      <FormErrorLine control={form.control} message={verifying.failure} />
      <ResendPasscode
        countdown={countdown}
        loading={sending.isSaving}
        errorMessage={sending.failure}
        onPress={() => sending.save({ email, newEmail })}
      />
    </Page>
  );
}
