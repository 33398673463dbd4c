import { sentryClient } from '@/platform/vendors/sentry';

export const captureFeedback = sentryClient.captureFeedback;
export const setSentryContext = sentryClient.setContext;
export const withCrashReporting = sentryClient.wrap;

export const navigationIntegration = {
  registerNavigationContainer: sentryClient.registerNavigationContainer,
};
