export { sentryClient } from './sentry-client';
export type { Breadcrumb, CrashEvent } from './types';
