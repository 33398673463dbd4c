import { sentryClient } from '@/platform/sentry';

export const { captureFeedback, setContext: setSentryContext, wrap: withCrashReporting } = sentryClient;

export const navigationIntegration = {
  registerNavigationContainer: sentryClient.registerNavigationContainer,
};
