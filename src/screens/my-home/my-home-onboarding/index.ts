export { MyHomeOnboardingScreen } from './my-home-onboarding-screen';
