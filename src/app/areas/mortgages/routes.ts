import { modalOptions } from '@/design-system/header';
import { SCREEN, TABS } from '@/navigation';

import { digits, number, optional } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

export const MORTGAGES_AREA = {
  root: {
    [SCREEN.MORTGAGE_CALCULATOR]: { address: { price: optional(number) } },
    [SCREEN.REPAYMENT_CALCULATOR]: { options: modalOptions, address: IN_MEMORY, tab: TABS.MY_HOME },
    [SCREEN.REMORTGAGE_DATA_CAPTURE]: { options: withBack(), address: { uprn: digits }, tab: TABS.MY_HOME },
    [SCREEN.MORTGAGE_SITUATION]: {
      options: { title: 'Mortgage situation' },
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.MORTGAGE_REMINDERS]: {
      options: withBack('Mortgage reminders'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.DEAL_END_DATE]: {
      options: withBack('Add deal end date'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.NUSK_HANDOVER_SCREEN]: {
      options: withBack('Mortgage comparison'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
  },
} satisfies Area;
