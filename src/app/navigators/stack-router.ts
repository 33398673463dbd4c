import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

import { SCREEN } from '@/navigation';

type State = StackNavigationState<ParamListBase>;

/**
 * What tells of one home, photo, text or alert. The same route below may show another one, and an alert opens above
 * whatever the user was doing.
 */
const OPENED_ABOVE: string[] = [
  SCREEN.NEW_LISTINGS,
  SCREEN.LISTING_DETAILS,
  SCREEN.LISTING_DETAILS_GALLERY,
  SCREEN.IMAGE_VIEWER,
  SCREEN.PROPERTY_MAP,
  SCREEN.PROPERTY_EV_CHARGING,
  SCREEN.LISTING_LANDMARKS,
  SCREEN.LISTING_DOWNLOADS,
  SCREEN.LISTING_FLOORPLANS,
  SCREEN.LISTING_ADDITIONAL_INFO,
  SCREEN.LISTING_REPORT,
  SCREEN.BUYING_SCHEME,
  SCREEN.MY_HOME_LISTING_CARD,
  SCREEN.INFO,
  SCREEN.LEGAL_SCREEN,
  SCREEN.WEB_VIEW,
];

/** The habits of all our stacks, where they differ from React Navigation's. */
export function withOurHabits<Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const next = router.getStateForAction(state, returnToRouteBelow(action), options);
      return next?.stale === false ? dropBelowFloor(next) : next;
    },
  };
}

/** `navigate` returns to a route that lies below, and does not open it a second time, unless its caller rules that out. */
function returnToRouteBelow<Action extends NavigationAction>(action: Action): Action {
  if (action.type !== 'NAVIGATE') return action;
  const { name, pop = true } = action.payload as { name: string; pop?: boolean };
  if (!pop) return { ...action, type: 'PUSH' };
  return { ...action, payload: { ...action.payload, pop: !OPENED_ABOVE.includes(name) } };
}

/**
 * Nothing lies below these: Back never leads from the tabs to consent or onboarding, nor from Search Home to results
 * that a link has opened.
 */
const FLOORS: string[] = [SCREEN.TABS, SCREEN.SEARCH_HOME];

function dropBelowFloor(state: State): State {
  const floor = state.routes.findIndex(({ name }) => FLOORS.includes(name));
  return floor > 0 ? { ...state, index: state.index - floor, routes: state.routes.slice(floor) } : state;
}
