import type { UseFormReturn } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { FormErrorLine, FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { Column } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { MarketingPreference, TermsAndPolicy } from '@/features/account/consents';
import {
  announceSentPasscode,
  PASSCODE_INPUT_PROPS,
  PasscodeSentTo,
  ResendPasscode,
} from '@/features/account/passcode';
import { useWhereabouts } from '@/features/common/whereabouts';
import type { PostAuthenticationAction } from '@/navigation';

import { trackResendOtp } from '../../signing-in/passcode-events';
import type { MarketingPreferenceState } from '../../signing-in/use-marketing-preference';
import { usePasscodeEntry } from '../../signing-in/use-passcode-entry';
import {
  oneTimePasscodeTestID as TEST_ID,
  verifyFormDetails as COPY,
  verifyFormValidationRules,
  type PasscodeForm,
} from '../form';

type Props = MarketingPreferenceState & {
  methods: UseFormReturn<PasscodeForm>;
  email: string;
  hasSoftOptIn: boolean;
  /** Why no other passcode was sent, where an earlier one is still good. */
  initialErrorMessage: string;
  action?: PostAuthenticationAction;
  onEditEmail: () => void;
  testID: string;
};

export function VerifyOneTimePasscodeStep({
  methods,
  email,
  hasSoftOptIn,
  marketingPreference,
  setMarketingPreference,
  initialErrorMessage,
  action,
  onEditEmail,
  testID,
}: Props) {
  const entry = usePasscodeEntry({
    email,
    action,
    hasSoftOptIn,
    hasOptedOut: marketingPreference,
    initialErrorMessage,
    hasPasscode: true,
    onResend: trackResendOtp,
  });
  const { isHere } = useWhereabouts();
  const submit = useSubmit(methods, ({ passcode }) => entry.verify(passcode));

  async function resend() {
    const wasSent = await entry.resend();
    if (wasSent && isHere()) announceSentPasscode();
  }

  return (
    <Column testID={testID} gap="S400">
      <Column gap="S200">
        <Text role="heading" fontFamily="displayBold" fontGroup="mug">
          {COPY.heading}
        </Text>
        <PasscodeSentTo email={email} onEdit={onEditEmail} />
      </Column>
      <ReplayMask>
        <FormTextInput
          {...PASSCODE_INPUT_PROPS}
          name="passcode"
          control={methods.control}
          rules={verifyFormValidationRules}
          returnKeyType="go"
          onSubmitEditing={submit}
          testID={TEST_ID.otpInput}
          inputProps={{ testID: TEST_ID.nativeOtpInput }}
        />
        <FormErrorLine control={methods.control} message={entry.errorMessage} />
      </ReplayMask>
      <Button loading={entry.isVerifying || entry.isResending} onPress={submit}>
        {COPY.verifyButton}
      </Button>
      <ResendPasscode countdown={entry.countdown} disabled={!entry.canResend} onPress={resend} />
      {hasSoftOptIn && (
        <>
          <MarketingPreference
            testID={TEST_ID.marketingPreference}
            marketingPreference={marketingPreference}
            setMarketingPreference={setMarketingPreference}
          />
          <TermsAndPolicy testID={TEST_ID.termsAndConditions} />
        </>
      )}
    </Column>
  );
}
