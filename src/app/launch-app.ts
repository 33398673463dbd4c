import type { ComponentType } from 'react';

import { configureNetworkStatus } from '@/platform/system/network-status';
import { holdSplashScreen } from '@/platform/system/splash-screen';
import { runAnalyticsMigrations } from '@/services/analytics';
import { initSentry, withCrashReporting } from '@/services/crash-reporting';
import { ensureUserAgent } from '@/services/network';
import { logger } from '@/utils/logger';

import { App } from './app';

async function runInitOnAppStart(): Promise<void> {
  logger.info('[runInitOnAppStart] running initialization tasks');
  await runAnalyticsMigrations();
  await ensureUserAgent();
}

/** Does what must happen before anything is drawn, and gives the root component. */
export function launchApp(): ComponentType {
  try {
    initSentry();
  } catch (error) {
    logger.error('Crash reporting could not start', { error });
  }
  configureNetworkStatus();
  holdSplashScreen().then(runInitOnAppStart).catch(logger.captureException);

  return withCrashReporting(App);
}
