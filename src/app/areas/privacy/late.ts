import { LegalScreen } from '@/screens/privacy/legal';
import { PrivacySettingsScreen } from '@/screens/privacy/privacy-settings';

export const PRIVACY_LATE = {
  PrivacySettingsScreen: () => PrivacySettingsScreen,
  LegalScreen: () => LegalScreen,
};
