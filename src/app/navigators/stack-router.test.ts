import { CommonActions, StackRouter } from '@react-navigation/native';

import { SCREEN } from '@/navigation';

import { withOurHabits } from './stack-router';

const { PRIVACY, MY_HOME_ONBOARDING, TABS, HOME_EQUITY, EQUITY_CALCULATOR } = SCREEN;
const { SEARCH_HOME, SEARCH_RESULTS, SEARCH_LOCATIONS, LISTING_DETAILS, NEW_LISTINGS } = SCREEN;

test.each([
  [[PRIVACY, MY_HOME_ONBOARDING], TABS, [TABS]],
  [[PRIVACY], TABS, [TABS]],
  [[PRIVACY], MY_HOME_ONBOARDING, [PRIVACY, MY_HOME_ONBOARDING]],
  [[SEARCH_RESULTS, SEARCH_LOCATIONS], SEARCH_HOME, [SEARCH_HOME]],
  [[TABS, HOME_EQUITY, EQUITY_CALCULATOR], HOME_EQUITY, [TABS, HOME_EQUITY]],
  [
    [TABS, LISTING_DETAILS, NEW_LISTINGS],
    LISTING_DETAILS,
    [TABS, LISTING_DETAILS, NEW_LISTINGS, LISTING_DETAILS],
  ],
  [[TABS, NEW_LISTINGS], NEW_LISTINGS, [TABS, NEW_LISTINGS]],
])('from %j, navigating to %s leaves %j', (from, to, expected) => {
  const router = StackRouter({});
  const options = { routeNames: Object.values<string>(SCREEN), routeParamList: {}, routeGetIdList: {} };
  const state = router.getRehydratedState({ routes: from.map((name) => ({ name })) }, options);

  const next = withOurHabits(router).getStateForAction?.(state, CommonActions.navigate(to), options);

  expect(next).toMatchObject({ index: expected.length - 1, routes: expected.map((name) => ({ name })) });
});
