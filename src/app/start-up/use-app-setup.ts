import { useEffect, useState } from 'react';

import { useFlushRudderstack } from '@/services/analytics';
import { logger } from '@/utils/logger';

import { runOnAppInit } from './run-on-app-init';

/** Runs the start-up tasks and turns true when they are over, however they went. */
export function useAppSetup(): boolean {
  const [isReady, setIsReady] = useState(false);
  useFlushRudderstack();

  useEffect(() => {
    runOnAppInit()
      .catch(logger.captureException)
      .finally(() => setIsReady(true));
  }, []);

  return isReady;
}
