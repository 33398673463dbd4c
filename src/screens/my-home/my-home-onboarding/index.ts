export { MY_HOME_ONBOARDING_SCREEN_TEST_ID, MyHomeOnboardingScreen } from './my-home-onboarding-screen';
