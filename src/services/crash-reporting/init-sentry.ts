import { sentryClient } from '@/platform/vendors/sentry';
import { setCrashReporter } from '@/utils/logger';

import { filterBlockedEvents, filterBreadcrumb } from './filters';

export function initSentry(): void {
  sentryClient.init({ beforeSend: filterBlockedEvents, beforeBreadcrumb: filterBreadcrumb });
  setCrashReporter(sentryClient.captureException);
}
