import { SCREEN, TABS } from '@/navigation';

import { late } from '../../late-code';
import { boolean, oneOf } from '../address-fields';
import { withBack, type Area } from '../area';

export const PRIVACY_AREA = {
  root: {
    [SCREEN.PRIVACY]: {
      screen: () =>
        (require('@/screens/privacy/privacy-info') as typeof import('@/screens/privacy/privacy-info'))
          .PrivacyInfoScreen,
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
