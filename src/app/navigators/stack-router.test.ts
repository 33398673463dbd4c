import { CommonActions, StackRouter } from '@react-navigation/native';

import { SCREEN } from '@/navigation';

import { withOurHabits } from './stack-router';

const { PRIVACY, MY_HOME_ONBOARDING, TABS, LISTING_DETAILS, INFO } = SCREEN;
const { SEARCH_HOME, SEARCH_RESULTS, SEARCH_LOCATIONS } = SCREEN;

test.each([
  [[PRIVACY, MY_HOME_ONBOARDING], TABS, [TABS]],
  [[PRIVACY], TABS, [TABS]],
  [[PRIVACY], MY_HOME_ONBOARDING, [PRIVACY, MY_HOME_ONBOARDING]],
  [[SEARCH_RESULTS, SEARCH_LOCATIONS], SEARCH_HOME, [SEARCH_HOME]],
  [[TABS, LISTING_DETAILS, INFO], LISTING_DETAILS, [TABS, LISTING_DETAILS]],
])('from %j, navigating to %s leaves %j', (from, to, expected) => {
  const router = StackRouter({});
  const options = { routeNames: Object.values<string>(SCREEN), routeParamList: {}, routeGetIdList: {} };
  const state = router.getRehydratedState({ routes: from.map((name) => ({ name })) }, options);

  const next = withOurHabits(router).getStateForAction?.(state, CommonActions.navigate(to), options);

  expect(next).toMatchObject({ index: expected.length - 1, routes: expected.map((name) => ({ name })) });
});
