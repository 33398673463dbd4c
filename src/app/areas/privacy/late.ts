export { LegalScreen } from '@/screens/privacy/legal';
export { PrivacySettingsScreen } from '@/screens/privacy/privacy-settings';
