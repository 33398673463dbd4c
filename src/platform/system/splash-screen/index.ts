export { hideSplashScreen, holdSplashScreen } from './splash-screen';
