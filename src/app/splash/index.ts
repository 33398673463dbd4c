export { askEarlyForLaunchUser } from './launch-user';
export { SplashScreen } from './splash-screen';
export { forgetFirstScreen } from './use-router';
