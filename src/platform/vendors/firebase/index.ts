export { IS_FIREBASE_CONFIGURED } from './is-firebase-configured';
