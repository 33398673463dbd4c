export { PASSCODE_INPUT_PROPS, PASSCODE_LENGTH } from './passcode-input';
export { useResendCountdown } from './use-resend-countdown';
