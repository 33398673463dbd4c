import { findStack, type Destination, type NameInTabs } from './in-tabs';
import { navigate } from './navigation-ref';
import type { RootStackParams } from './params';
import { SCREEN } from './screen';

function open({ pop }: { pop: boolean }, name: NameInTabs, params?: object): void {
  const stack = findStack(name);
  // `initial: false` keeps the tab's first screen below, also when the tab has not been visited yet.
  const target = stack
    ? { screen: stack.tab, params: { screen: name, params, pop, initial: name === stack.first } }
    : { screen: name, params };
  navigate(SCREEN.TABS, target as RootStackParams[typeof SCREEN.TABS]);
}

/**
 * Opens a tab, or a screen of a tab's own stack, from anywhere. What lay above the tabs is closed, and so is what lies
 * above that screen in its stack.
 */
export const openInTabs = <Name extends NameInTabs>(...[name, params]: Destination<Name>) =>
  open({ pop: true }, name, params);

/** The same above all that lies in that stack, to which Back returns. */
export const openAboveInTabs = <Name extends NameInTabs>(...[name, params]: Destination<Name>) =>
  open({ pop: false }, name, params);
