import { notify } from '@/design-system/toast';
import { PASSCODE_ERROR } from '@/features/account/passcode';
import {
  ChangeUserEmailErrorCode,
  SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION,
  USER,
  VERIFY_CHANGED_USER_EMAIL_MUTATION,
  type ChangeUserEmailInput,
  type VerifyChangedUserEmailInput,
} from '@/graphql';
import { setIterableUser } from '@/services/messaging';
import { client, getErrorKind } from '@/services/network';
import { useStatus } from '@/utils/hooks';
import { logger } from '@/utils/logger';

const EMAIL_IS_UNCHANGED =
  'You submitted an identical email address. Update your email address and submit again.';

type Outcome = { success: boolean; message?: string | null };

/** `submit` never rejects, and answers whether the server agreed. */
function useRequest<Input>(send: (input: Input) => Promise<Outcome>, failureMessage: string) {
  const { status, message, updateStatus } = useStatus();

  async function submit(input: Input): Promise<boolean> {
    updateStatus('in-progress');
    const outcome = await send(input).catch((): Outcome => ({ success: false }));
    if (outcome.success) updateStatus('success');
    else updateStatus('error', { message: outcome.message || failureMessage });
    return outcome.success;
  }

  return { submit, isSubmitting: status === 'in-progress', errorMessage: message };
}

async function sendPasscode(input: ChangeUserEmailInput): Promise<Outcome> {
  const mutation = SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION;
  const answer = (await client.mutate({ mutation, variables: { input } })).data?.changeUserEmail;
  const isUnchanged = answer?.errorCode === ChangeUserEmailErrorCode.EmailIsUnchanged;
  return { success: answer?.success === true, message: isUnchanged ? EMAIL_IS_UNCHANGED : undefined };
}

/** The address has changed whether or not the user can be read again, so it is shown in either case. */
async function reloadUser(email: string): Promise<void> {
  try {
    await client.query({ query: USER, fetchPolicy: 'network-only' });
  } catch (error) {
    logger.warning('Could not reload the user after a change of address', { kind: getErrorKind(error) });
    client.cache.updateQuery({ query: USER }, (data) => data && { user: { ...data.user, email } });
  }
}

async function verifyPasscode(input: VerifyChangedUserEmailInput): Promise<Outcome> {
  const mutation = VERIFY_CHANGED_USER_EMAIL_MUTATION;
  const answer = (await client.mutate({ mutation, variables: { input } })).data?.verifyChangedUserEmail;
  if (!answer?.success) return { success: false, message: answer?.errorMessage };

  notify({ type: 'success', heading: 'Success', text: 'Your email has been updated.' });
  // The messaging client knows the device by this address, and is otherwise told only at a sign-in.
  setIterableUser(input.newEmail);
  await reloadUser(input.newEmail);
  return { success: true };
}

export const useSendChangeEmailAddressVerificationEmail = () =>
  useRequest(sendPasscode, PASSCODE_ERROR.notSent);
export const useVerifyChangedUserEmail = () => useRequest(verifyPasscode, PASSCODE_ERROR.notVerified);
