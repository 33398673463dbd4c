export { UnifiedAuthenticationScreen } from './unified-authentication-screen';
