import { modalOptions } from '@/design-system/header';
import { SCREEN, TABS } from '@/navigation';

import { late } from '../../late-code';
import { digits, number, optional } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

export const MORTGAGES_AREA = {
  root: {
    [SCREEN.MORTGAGE_CALCULATOR]: {
      screen: late('MortgageCalculatorScreen'),
      options: withBack(),
      address: { price: optional(number) },
    },
    [SCREEN.REPAYMENT_CALCULATOR]: {
      screen: late('RepaymentCalculatorScreen'),
      options: modalOptions,
      address: IN_MEMORY,
      tab: TABS.MY_HOME,
    },
    [SCREEN.REMORTGAGE_DATA_CAPTURE]: {
      screen: late('RemortgageDataCaptureScreen'),
      options: withBack('Mortgage reminders'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.MORTGAGE_SITUATION]: {
      screen: late('MortgageSituationScreen'),
      options: { title: 'Mortgage situation' },
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.MORTGAGE_REMINDERS]: {
      screen: late('MortgageRemindersScreen'),
      options: withBack('Mortgage reminders'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.DEAL_END_DATE]: {
      screen: late('DealEndDateScreen'),
      options: withBack('Add deal end date'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.NUSK_HANDOVER_SCREEN]: {
      screen: late('NuskHandoverScreen'),
      options: withBack('Mortgage comparison'),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
  },
} satisfies Area;
