import { SCREEN, TABS } from '@/navigation';
import { AmplitudeFlag } from '@/services/flags';

import { oneOf, text } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

export const ACCOUNT_AREA = {
  tabs: {
    [SCREEN.ACCOUNT]: {},
  },
  root: {
    [SCREEN.ACCOUNT_DELETION]: { options: withBack('Delete your account'), tab: TABS.ACCOUNT },
    [SCREEN.APPEARANCE]: { options: withBack(), flag: AmplitudeFlag.DARK_MODE, tab: TABS.ACCOUNT },
    [SCREEN.CHANGE_EMAIL_SCREEN]: { options: withBack('Change your email'), tab: TABS.ACCOUNT },
    [SCREEN.CHANGE_EMAIL_VERIFICATION_SCREEN]: { address: IN_MEMORY, tab: TABS.ACCOUNT },
    [SCREEN.FEEDBACK]: { tab: TABS.ACCOUNT },
    [SCREEN.FEEDBACK_FORM]: {
      address: { category: oneOf('bug', 'usability', 'feature'), title: text },
      tab: TABS.ACCOUNT,
    },
    [SCREEN.MARKETING_PREFERENCES_SETTINGS]: {
      options: withBack('Your marketing preferences'),
      tab: TABS.ACCOUNT,
    },
    [SCREEN.NOTIFICATION_PREFERENCES]: {
      options: withBack(),
      flag: AmplitudeFlag.NOTIFICATION_CENTRE,
      tab: TABS.ACCOUNT,
    },
    [SCREEN.SAVED_SEARCH_NOTIFICATIONS]: {
      options: withBack(),
      flag: AmplitudeFlag.NOTIFICATION_CENTRE,
      tab: TABS.ACCOUNT,
    },
    [SCREEN.MY_HOME_NOTIFICATIONS]: {
      options: withBack(),
      flag: AmplitudeFlag.NOTIFICATION_CENTRE,
      tab: TABS.ACCOUNT,
    },
  },
} satisfies Area;
