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
      return next?.stale === false ? dropBelowTabs(next) : next;
    },
  };
}

/** Removes what lies below the tabs, so that Back never leads from them to consent or onboarding. */
function dropBelowTabs(state: State): State {
  const floor = state.routes.findIndex(({ name }) => name === SCREEN.TABS);
  return floor > 0 ? { ...state, index: state.index - floor, routes: state.routes.slice(floor) } : state;
}
