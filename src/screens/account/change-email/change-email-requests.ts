/*
 * Provides the save hooks behind an email change: send a passcode, verify it, and send another. A
 * verified change is written to the cached user and then passed on to what keeps the address
 * outside the cache. Verifying and resending also tell `change` how to recognise an address that
 * has already changed, so a lost answer need not end in an error.
 */
import type { ApolloCache } from '@apollo/client';

import { notify } from '@/design-system/toast';
import { PASSCODE_ERROR } from '@/features/account/passcode';
import { useSave } from '@/features/common/saving';
import {
  ChangeUserEmailErrorCode,
  SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION,
  USER,
  VERIFY_CHANGED_USER_EMAIL_MUTATION,
  type ChangeUserEmailInput,
  type FetchUserQuery,
  type VerifyChangedUserEmailInput,
} from '@/graphql';
import { getSignedInUserId } from '@/services/current-user';
import { setIterableUser } from '@/services/messaging';
import { change, getRefusal } from '@/services/network';
import { DynamicStorageKeys, getItem, setItem } from '@/storage';
import { isRecord } from '@/utils/json';

const EMAIL_IS_UNCHANGED =
  'You submitted an identical email address. Update your email address and submit again.';

const { EmailIsUnchanged } = ChangeUserEmailErrorCode;

/** Has a passcode sent to the new address. */
export const useSendChangeEmailAddressVerificationEmail = (next: (input: ChangeUserEmailInput) => void) =>
  useSave(
    async (input: ChangeUserEmailInput) => {
      // Gives no test for "already done", unlike the other two requests: a sent passcode leaves no
      // trace on the user.
      await change({ query: USER }, ({ send }) =>
        send(SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION, { input }),
      );
      // Handed to `next`, so that the following step gets the very addresses that were sent.
      return input;
    },
    {
      next,
      // Only an unchanged address has a text of its own. Other refusals, and failures that are no
      // refusal, get the general one.
      explain: (error) => {
        const refusal = getRefusal(error, SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION);
        return refusal?.errorCode === EmailIsUnchanged ? EMAIL_IS_UNCHANGED : PASSCODE_ERROR.notSent;
      },
    },
  );

/**
 * Ignores capitals, so a server that stores the address in lower case still counts as changed. A
 * user without an address never matches.
 */
const isChangedTo =
  (newEmail: string) =>
  ({ user }: FetchUserQuery) =>
    user.email?.toLowerCase() === newEmail.toLowerCase();

/** Earlier versions remembered the account's address with an enquiry, where it would go on to agents. */
function forgetRememberedAddress(oldEmail: string): void {
  const key = DynamicStorageKeys.leadFormValues(true, getSignedInUserId());
  const enquiry = getItem(key);
  // Blanks the address only if it is the account's old one; a different one typed into the enquiry
  // stays. The other fields are kept in either case.
  if (!isRecord(enquiry) || String(enquiry.email).toLowerCase() !== oldEmail.toLowerCase()) return;
  setItem(key, { ...enquiry, email: '' });
}

/**
 * Both addresses are needed: the old one to find what to forget, the new one to pass on. Call it
 * only once the change is certain.
 */
function spreadAddress({ email, newEmail }: ChangeUserEmailInput): void {
  forgetRememberedAddress(email);
  // The messaging client knows the device by this address, and is otherwise told only at a sign-in.
  setIterableUser(newEmail);
}

async function changeEmail(input: VerifyChangedUserEmailInput): Promise<void> {
  // With no user in the cache the updater returns nothing to write, and the cache stays as it is.
  const writeAddress = (cache: ApolloCache) =>
    void cache.updateQuery(
      { query: USER },
      (data) => data && { user: { ...data.user, email: input.newEmail } },
    );
  await change(
    { query: USER },
    ({ send }) => send(VERIFY_CHANGED_USER_EMAIL_MUTATION, { input }, { update: writeAddress }),
    isChangedTo(input.newEmail),
  );
  spreadAddress(input);
}

const CHANGED = { heading: 'Success', text: 'Your email has been updated.' };

export const useVerifyChangedUserEmail = (next: () => void) =>
  useSave(changeEmail, {
    next,
    successToast: { when: 'always', ...CHANGED },
    // Prefers the server's own wording. `||` also replaces an empty message, which `??` would let
    // through.
    explain: (error) =>
      getRefusal(error, VERIFY_CHANGED_USER_EMAIL_MUTATION)?.errorMessage || PASSCODE_ERROR.notVerified,
  });

type NextSteps = { onSent: () => void; onChanged: () => void };

/** Has another passcode sent, unless an earlier one has changed the address by now and the answer was lost. */
export const useResendPasscode = ({ onSent, onChanged }: NextSteps) =>
  useSave(
    async (input: ChangeUserEmailInput) => {
      const { answer } = await change(
        { query: USER },
        ({ send }) => send(SEND_CHANGE_EMAIL_ADDRESS_VERIFICATION_EMAIL_MUTATION, { input }),
        isChangedTo(input.newEmail),
      );
      // No answer means that nothing was sent because the address had already changed. The
      // verification that changed it may have failed before this step, so it is made up for here.
      if (!answer) spreadAddress(input);
      return answer ? 'sent' : 'changed';
    },
    {
      next(outcome) {
        if (outcome === 'sent') return onSent();
        // Shown here and not through `successToast`, since this save also succeeds when it merely
        // sent a passcode.
        notify({ type: 'success', ...CHANGED });
        onChanged();
      },
      explain: () => PASSCODE_ERROR.notSent,
    },
  );
