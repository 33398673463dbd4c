export { PrivacySettingsScreen } from './privacy-settings-screen';
