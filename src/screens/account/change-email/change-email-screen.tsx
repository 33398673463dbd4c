/*
 * Shows the account's current address and asks for a new one, to which a passcode is then sent. On
 * submit the form's `email` becomes `newEmail` and is paired with the loaded address; once the
 * sending succeeds, the pair goes on to the verification screen. Without a loaded address nothing
 * can be sent.
 */
import { useForm } from 'react-hook-form';

import { Button } from '@/design-system/button';
import { FormErrorLine, FormTextInput, useSubmit } from '@/design-system/form-text-input';
import { ReplayMask } from '@/design-system/replay-mask';
import { Skeleton } from '@/design-system/skeleton';
import { Text } from '@/design-system/text';
import { sizes } from '@/design-system/tokens';
import { useSignInFirst } from '@/features/account/sign-in-first';
import { SCREEN, type ScreenProps } from '@/navigation';
import { useFetchUser } from '@/services/current-user';
import { isValidEmail } from '@/utils/validation';

import { AccountLoadFailed } from '../account-load-failed';
import { Page } from '../page';
import { useSendChangeEmailAddressVerificationEmail } from './change-email-requests';

const RULES = {
  required: 'Please enter an email address',
  // The form library takes `true` as valid and a string as the error to show.
  validate: (email: string) => isValidEmail(email) || 'Please enter a valid email address',
};

export function ChangeEmailScreen({ navigation }: ScreenProps<typeof SCREEN.CHANGE_EMAIL_SCREEN>) {
  useSignInFirst();
  const { userResponse, loading, refetch } = useFetchUser();
  const oldEmail = userResponse?.user.email;
  // `all` validates on blur as well as on each change, which keeps the errors and the button's
  // state current.
  const form = useForm({ mode: 'all', shouldFocusError: false, defaultValues: { email: '' } });
  // Navigates with the addresses that were sent, not with what the field holds by then, so typing
  // during the request cannot send the user on with the wrong one.
  const sending = useSendChangeEmailAddressVerificationEmail(({ email, newEmail }) =>
    navigation.navigate(SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN, { oldEmail: email, newEmail }),
  );
  const submit = useSubmit(form, ({ email: newEmail }) => {
    // The keyboard's submit key gets here without passing the button and its `disabled` check, so
    // the current address has to be checked again.
    if (oldEmail) sending.save({ email: oldEmail, newEmail });
  });

  // Only `undefined` counts as a failed load. A user who was loaded with a null or empty address
  // still gets the form, but the button stays disabled.
  if (oldEmail === undefined && !loading) {
    return (
      <Page>
        <AccountLoadFailed onRetry={refetch} />
      </Page>
    );
  }
  return (
    <Page>
      <ReplayMask>
        <Text fontFamily="bodySemiBold">{'Current email address: '}</Text>
        {loading ? <Skeleton width={sizes.XL100} height={sizes.M100} /> : <Text>{oldEmail}</Text>}
      </ReplayMask>
      <ReplayMask>
        <FormTextInput
          name="email"
          control={form.control}
          rules={RULES}
          isEmail
          label="New email address"
          onSubmitEditing={submit}
        />
      </ReplayMask>
      <Button
        testID="change-email-submit-button"
        disabled={!form.formState.isValid || !oldEmail}
        loading={sending.isSaving}
        onPress={submit}
      >
        Change email
      </Button>
      <FormErrorLine control={form.control} message={sending.failure} />
    </Page>
  );
}
