import { TAB_NAME, type MyHomeTab } from '@/navigation';
import type { Taxonomy } from '@/services/analytics';

export const BASE_TAXONOMY = {
  screen: 'myHomeLanding',
  section: 'my_home',
  activity: 'my_home_hub',
} as const;

export const EDIT_ATTRIBUTES_TAXONOMY = {
  screen: 'editAttributes',
  section: 'my_home',
  activity: 'edit_attributes_data_capture',
} as const;

export const HOME_EQUITY_TAXONOMY = {
  screen: 'homeEquity',
  section: 'my_home',
  activity: 'my_home_equity',
} as const;

export const NUSK_TAXONOMY = {
  section: 'my_home',
  screen: 'mortgageComparisonNusk',
  activity: 'mortgage_comparison',
} as const;

const TAB_VIEW = { eventName: 'viewed_page', site_section: 'my_home' };

/** The feed has no entry: it reports its own page view. */
export const TAB_TAXONOMY: Partial<Record<MyHomeTab, Taxonomy>> = {
  [TAB_NAME.Sell]: { ...TAB_VIEW, screen: 'myHomeSell', activity: 'my_home_sell' },
  [TAB_NAME.Mortgage_Equity]: {
    ...TAB_VIEW,
    screen: 'myHomeMortgageEquity',
    activity: 'my_home_mortgage_equity',
  },
  [TAB_NAME.LocalArea]: { ...TAB_VIEW, screen: 'myHomeLocalArea', activity: 'my_home_local_area' },
};
