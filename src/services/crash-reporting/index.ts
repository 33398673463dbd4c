export { initSentry } from './init-sentry';
export { captureFeedback, navigationIntegration, setSentryContext, withCrashReporting } from './reporter';
export { clearSentryUser, setSentryUser } from './sentry-user';
