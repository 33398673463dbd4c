import { recordEvent, type Sandbox } from '../../server';
import { DEMO_PASSCODE, UNDELIVERABLE_EMAIL } from '../../world/accounts';
import { normaliseEmail } from '../sessions';

export const WRONG_PASSCODE_MESSAGE = 'That code is not right. Check it and try again.';

export const isWeak = (password: string) => password.length < 8 || /password/i.test(password);

/** Lists the mail on the demo page, and answers whether it could be sent. */
export function sendMail(sandbox: Sandbox, to: string, subject: string): boolean {
  if (normaliseEmail(to) === UNDELIVERABLE_EMAIL) return false;
  recordEvent(sandbox, { service: 'mail', name: subject, payload: { to } });
  return true;
}

export const sendPasscode = (sandbox: Sandbox, to: string) =>
  sendMail(sandbox, to, `Your Quarvo passcode is ${DEMO_PASSCODE}`);

export function authError(errorCode: string, userErrorMessage?: string) {
  return { __typename: 'AuthError', errorCode, userErrorMessage };
}
