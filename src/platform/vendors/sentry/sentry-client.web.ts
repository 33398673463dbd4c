/*
 * Catches errors in the browser and reports them to the demo page in the shape of Sentry events.
 * User and contexts are collected in module state and attached to each exception, which then
 * passes the app's own `beforeSend` filter.
 */
import { reportToDemo } from '@/platform/vendors/demo-services';

import type { CrashUser, Filters, SentryClient } from './types';

let filters: Filters | undefined;
let user: CrashUser | undefined;
const contexts: Record<string, unknown> = {};

function captureException(error: unknown, extra?: Record<string, unknown>): void {
  const exception =
    error instanceof Error
      ? { type: error.name, value: error.message, stack: error.stack }
      : { value: String(error) };

  // A null from the filter drops the event. Before `init` there is no filter, and nothing is
  // reported either.
  const event = filters?.beforeSend({ exception: { values: [exception] }, user, contexts, extra });
  if (event) reportToDemo('sentry', 'exception', event);
}

export const sentryClient: SentryClient = {
  init(givenFilters) {
    filters = givenFilters;
    // Browsers may give no error object, as for scripts of another origin; the message then stands
    // in.
    window.addEventListener('error', ({ error, message }) => captureException(error ?? message));
    window.addEventListener('unhandledrejection', ({ reason }) => captureException(reason));
  },
  wrap: (Root) => Root,
  registerNavigationContainer: () => undefined,
  captureException,
  captureFeedback: (feedback) => reportToDemo('sentry', 'feedback', { ...feedback, user }),
  setUser(givenUser) {
    user = givenUser;
  },
  setContext(name, context) {
    contexts[name] = context;
  },
};
