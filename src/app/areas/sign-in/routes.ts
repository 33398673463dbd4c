import { cardOptions } from '@/design-system/header';
import { SCREEN, TABS } from '@/navigation';

import { boolean, oneOf, optional } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

export const SIGN_IN_AREA = {
  root: {
    [SCREEN.AUTHENTICATION]: {
      options: cardOptions,
      address: { authenticationType: oneOf('sign-in', 'register') },
    },
    [SCREEN.PASSWORD_AUTH]: {
      options: cardOptions,
      address: { authenticationType: oneOf('sign-in', 'register') },
    },
    [SCREEN.FORGOT_PASSWORD_SCREEN]: { options: withBack('Forgot your password') },
    [SCREEN.CHANGE_PASSWORD]: { options: { title: 'Reset your password' }, address: IN_MEMORY },
    [SCREEN.CHANGE_PASSWORD_SCREEN]: { options: withBack('Change your password'), tab: TABS.ACCOUNT },
    [SCREEN.MARKETING_PREFERENCES]: {
      options: withBack('Your marketing preferences'),
      address: { hasMyHomeProperty: boolean, showFirstPartyOptIn: optional(boolean) },
    },
    [SCREEN.MY_SITUATION]: { options: withBack('Your situation'), address: { hasMyHomeProperty: boolean } },
  },
} satisfies Area;
