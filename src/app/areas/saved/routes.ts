import { SCREEN, TABS } from '@/navigation';

import { IN_MEMORY, withBack, type Area } from '../area';

export const SAVED_AREA = {
  tabs: {
    [SCREEN.SAVED]: {},
  },
  root: {
    [SCREEN.NEW_LISTINGS]: { options: withBack('New properties'), address: IN_MEMORY },
    [SCREEN.HIDDEN_LISTINGS_SCREEN]: { options: withBack(), tab: TABS.ACCOUNT },
  },
} satisfies Area;
