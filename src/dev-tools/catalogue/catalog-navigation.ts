/*
 * Gives previews a navigation object that ignores what they ask for and holds no state.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

const nothing = () => undefined;

/** Lets a preview ask for any screen without leaving the catalogue. */
export const catalogNavigation: NavigationProp<ParamListBase> = {
  navigate: nothing,
  navigateDeprecated: nothing,
  preload: nothing,
  goBack: nothing,
  dispatch: nothing,
  reset: nothing,
  setOptions: nothing,
  setParams: nothing,
  replaceParams: nothing,
  // A caller keeps what this returns and calls it to unsubscribe, so it has to be a function.
  addListener: () => nothing,
  removeListener: nothing,
  isFocused: () => true,
  canGoBack: () => false,
  getId: nothing,
  getParent: <Parent>() => undefined as Parent,
  getState: () => ({ key: 'catalogue', type: 'stack', stale: false, index: 0, routeNames: [], routes: [] }),
};
