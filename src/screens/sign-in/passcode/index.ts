export { OneTimePasscodeAuthenticationScreen } from './authentication-screen-otp';
