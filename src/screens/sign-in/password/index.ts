export { AuthenticationScreen } from './authentication-screen';
