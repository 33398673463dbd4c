import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

import { SCREEN } from '@/navigation';

type State = StackNavigationState<ParamListBase>;

/** The habits of all our stacks, where they differ from React Navigation's. */
export function withOurHabits<Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      // `navigate` returns to a route that lies below, and does not open it a second time.
      const ours =
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
      const next = router.getStateForAction(state, ours, options);
      return next?.stale === false ? dropBelowFloor(next) : next;
    },
  };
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
