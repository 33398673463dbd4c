export { PrivacySettingsScreen } from './privacy-settings-screen';
export { PRIVACY_SETTINGS_SCREEN_TESTID } from './constants';
