import { findStack, type Destination, type NameInTabs } from './in-tabs';
import { navigate } from './navigation-ref';
import type { RootStackParams } from './params';
import { SCREEN } from './screen';

/** Opens a tab, or a screen of a tab's own stack, from anywhere. What lay above the tabs is closed. */
export function openInTabs<Name extends NameInTabs>(...[name, params]: Destination<Name>) {
  const stack = findStack(name);
  // `initial: false` keeps the tab's first screen below, also when the tab has not been visited yet.
  const target = stack
    ? { screen: stack.tab, params: { screen: name, params, pop: true, initial: name === stack.first } }
    : { screen: name, params };
  navigate(SCREEN.TABS, target as RootStackParams[typeof SCREEN.TABS]);
}
