import { cardOptions } from '@/design-system/header';
import { SCREEN, TABS } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';

import { late } from '../../late-code';
import { boolean, oneOf, optional } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

export const SIGN_IN_AREA = {
  root: {
    [SCREEN.AUTHENTICATION]: {
      screen: late('OneTimePasscodeAuthenticationScreen'),
      variant: { flag: AmplitudeFlag.AUTH_REFACTOR, screen: late('UnifiedAuthenticationScreen') },
      options: cardOptions,
      address: { authenticationType: oneOf('sign-in', 'register') },
    },
    [SCREEN.PASSWORD_AUTH]: {
      screen: late('AuthenticationScreen'),
      options: cardOptions,
      address: { authenticationType: oneOf('sign-in', 'register') },
    },
    [SCREEN.FORGOT_PASSWORD_SCREEN]: {
      screen: late('ForgotPasswordScreen'),
      options: withBack('Forgot your password'),
    },
    [SCREEN.CHANGE_PASSWORD]: {
      screen: late('ChangePasswordScreen'),
      options: { title: 'Reset your password' },
      address: IN_MEMORY,
    },
    [SCREEN.CHANGE_PASSWORD_SCREEN]: {
      screen: late('ChangePasswordScreen'),
      options: withBack('Change your password'),
      tab: TABS.ACCOUNT,
    },
    [SCREEN.MARKETING_PREFERENCES]: {
      screen: late('MarketingPreferencesScreen'),
      options: withBack('Your marketing preferences'),
      address: { hasMyHomeProperty: boolean, showFirstPartyOptIn: optional(boolean) },
    },
    [SCREEN.MY_SITUATION]: {
      screen: late('MySituationScreen'),
      options: withBack('Your situation'),
      address: { hasMyHomeProperty: boolean },
    },
  },
} satisfies Area;
