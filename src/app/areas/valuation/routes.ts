import { verticalAnimation } from '@/design-system/header';
import { SCREEN, TABS } from '@/navigation';

import { late } from '../../late-code';
import { digits } from '../address-fields';
import { IN_MEMORY, withBack, type Area } from '../area';

export const VALUATION_AREA = {
  root: {
    [SCREEN.ESTIMATE_PREFERENCE]: {
      screen: late('EstimatePreferenceScreen'),
      options: withBack(),
      address: IN_MEMORY,
      tab: TABS.MY_HOME,
    },
    [SCREEN.CHANGE_ESTIMATE_QUESTIONS]: {
      screen: late('ChangeEstimateQuestionsScreen'),
      options: withBack(),
      address: { uprn: digits },
      tab: TABS.MY_HOME,
    },
    [SCREEN.EDIT_ATTRIBUTES_SCREEN]: {
      screen: late('EditAttributesScreenJourney'),
      options: { ...verticalAnimation(), title: 'Update property details' },
      address: IN_MEMORY,
      tab: TABS.MY_HOME,
    },
    [SCREEN.VALUATION_PROPERTY_SELECT]: {
      screen: late('ValuationPropertySelectScreen'),
      options: { ...verticalAnimation(), title: 'Select property' },
      tab: TABS.MY_HOME,
    },
    [SCREEN.BOOK_AN_AGENT_VALUATION_FORM]: {
      screen: late('AgentValuationFormScreen'),
      options: withBack('Book a free agent valuation'),
      tab: TABS.MY_HOME,
    },
  },
} satisfies Area;
