export { getLaunchRoutes } from './addresses';
export { AppNavigationContainer } from './app-navigation-container';
export { RootNavigator } from './root-navigator';
