import { CommonActions, type NavigationAction } from '@react-navigation/native';

import { SCREEN } from './screen';

/** The route of the tabs, opened on Search Home. */
export function homeRoute() {
  return {
    name: SCREEN.TABS,
    state: { routes: [{ name: SCREEN.SEARCH_NAVIGATOR, params: { screen: SCREEN.SEARCH_HOME } }] },
  };
}

/** Goes to Search Home; "reset" also forgets every other screen. */
export function navigateToHomeScreen(
  navigation: { dispatch(action: NavigationAction): void },
  mode: 'navigate' | 'reset' = 'navigate',
) {
  navigation.dispatch(
    mode === 'reset'
      ? CommonActions.reset({ index: 0, routes: [homeRoute()] })
      : CommonActions.navigate(SCREEN.TABS, {
          screen: SCREEN.SEARCH_NAVIGATOR,
          params: { screen: SCREEN.SEARCH_HOME },
        }),
  );
}
