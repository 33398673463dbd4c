export { getRouteBelow } from './get-route-below';
export { navigateToHomeScreen } from './home';
export { aloneInTabs, inTabs, isInTabs, type RootRoute } from './in-tabs';
export { mapURLtoScreen, type LinkKey } from './link-patterns';
export { isValidTabName, TAB_NAME, type MyHomeTab } from './my-home-tabs';
export { goBack, isInRootStack, leaveSplash, navigate, navigationRef, reset } from './navigation-ref';
export { openAbove } from './open-above';
export { openAboveInTabs, openInTabs } from './open-in-tabs';
export type * from './params';
export { SCREEN, TABS, type RouteName, type TabName } from './screen';
export {
  useAppNavigation,
  usePricesNavigation,
  useSearchNavigation,
  type ScreenProps,
} from './use-app-navigation';
export { useHiddenTabBar } from './use-hidden-tab-bar';
