export { getRouteBelow } from './get-route-below';
export { homeRoute, navigateToHomeScreen } from './home';
export { mapURLtoScreen, type LinkKey, type LinkMatch } from './link-patterns';
export {
  goBack,
  isInRootStack,
  leaveSplash,
  navigate,
  navigationRef,
  push,
  reset,
  type ResetState,
} from './navigation-ref';
export { openAbove } from './open-above';
export { openInTabs } from './open-in-tabs';
export type * from './params';
export { SCREEN, TABS, type RouteName, type TabName } from './screen';
export {
  useAppNavigation,
  usePricesNavigation,
  useSearchNavigation,
  type AppNavigation,
  type PricesNavigation,
  type ScreenProps,
  type SearchNavigation,
} from './use-app-navigation';
export { useHiddenTabBar } from './use-hidden-tab-bar';
