import { SCREEN, TABS } from '@/navigation';
import { PrivacyInfoScreen } from '@/screens/privacy/privacy-info';

import { late } from '../../late-code';
import { boolean, oneOf } from '../address-fields';
import { type Area, withBack } from '../area';

export const PRIVACY_AREA = {
  root: {
    [SCREEN.PRIVACY]: {
      screen: () => PrivacyInfoScreen,
      options: { title: 'Your privacy' },
    },
    [SCREEN.PRIVACY_SETTINGS]: {
      screen: late('PrivacySettingsScreen'),
      options: withBack(),
      address: { isOnboardingFlow: boolean },
      tab: TABS.ACCOUNT,
    },
    [SCREEN.LEGAL_SCREEN]: {
      screen: late('LegalScreen'),
      options: withBack(),
      address: { path: oneOf('privacy', 'terms') },
      tab: TABS.ACCOUNT,
    },
  },
} satisfies Area;
