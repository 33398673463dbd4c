export { getLaunchState, linking } from './linking';
