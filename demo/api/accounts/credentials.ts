import { normaliseEmail } from '../sessions';

/** Addresses whose password sign-in always ends in the same refusal, to try each way on. */
const REFUSALS = new Map([
  ['weak@example.com', 'WEAK_PASSWORD'],
  ['locked@example.com', 'MAX_ATTEMPTS_EXCEEDED'],
  ['unverified@example.com', 'EMAIL_VERIFICATION_NEEDED'],
]);

/** No passcode can be sent to this address. */
const UNDELIVERABLE = 'undeliverable@example.com';

export const WRONG_PASSCODE_MESSAGE = 'That code is not right. Check it and try again.';

export const refusalFor = (email: string) => REFUSALS.get(normaliseEmail(email));
export const isUndeliverable = (email: string) => normaliseEmail(email) === UNDELIVERABLE;
export const isWeak = (password: string) => password.length < 8 || /password/i.test(password);

export function authError(errorCode: string, userErrorMessage?: string) {
  return { __typename: 'AuthError', errorCode, userErrorMessage };
}
