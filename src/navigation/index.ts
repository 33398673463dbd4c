export { homeRoute, navigateToHomeScreen } from './home';
export {
  getActiveRouteName,
  goBack,
  leaveSplash,
  navigate,
  navigationRef,
  push,
  reset,
  type ResetState,
} from './navigation-ref';
export type * from './params';
export { SCREEN, TABS, type RouteName, type TabName } from './screen';
export { useAppNavigation, type AppNavigation, type ScreenProps } from './use-app-navigation';
export { useOpenAbove } from './use-open-above';
