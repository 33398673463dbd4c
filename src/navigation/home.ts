import { CommonActions, type NavigationAction } from '@react-navigation/native';

import { inTabs } from './in-tabs';
import { SCREEN } from './screen';

/** Goes to Search Home; "reset" also forgets every other screen. */
export function navigateToHomeScreen(
  navigation: { dispatch(action: NavigationAction): void },
  mode: 'navigate' | 'reset' = 'navigate',
) {
  navigation.dispatch(
    mode === 'reset'
      ? CommonActions.reset({ index: 0, routes: [inTabs(SCREEN.SEARCH_HOME)] })
      : CommonActions.navigate(SCREEN.TABS, {
          screen: SCREEN.SEARCH_NAVIGATOR,
          params: { screen: SCREEN.SEARCH_HOME },
        }),
  );
}
