import { sentryClient } from '@/platform/vendors/sentry';
import { setCrashReporter } from '@/utils/logger';

import { filterEvents, filterBreadcrumb } from './filters';

export function initSentry(): void {
  sentryClient.init({ beforeSend: filterEvents, beforeBreadcrumb: filterBreadcrumb });
  setCrashReporter(sentryClient.captureException);
}
