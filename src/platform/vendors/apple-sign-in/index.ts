export { appleLoginSDK, IS_APPLE_SIGN_IN_AVAILABLE } from './apple-sign-in';
