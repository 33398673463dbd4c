export { openAppSettings } from './open-app-settings';
