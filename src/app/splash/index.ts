export { SplashScreen } from './splash-screen';
export { forgetFirstScreen } from './use-router';
