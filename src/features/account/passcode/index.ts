export { EmailRow } from './email-row';
export { PASSCODE_ERROR, PASSCODE_INPUT_PROPS, PASSCODE_LENGTH } from './passcode-input';
export { PasscodeSentTo } from './passcode-sent-to';
export { announceSentPasscode, ResendPasscode } from './resend-passcode';
export { useResendCountdown } from './use-resend-countdown';
