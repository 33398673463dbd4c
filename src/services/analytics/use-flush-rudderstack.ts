import { useEffect } from 'react';

import { rudderStackClient } from '@/platform/vendors/rudderstack';
import { useAppState } from '@/utils/hooks';
import { logger } from '@/utils/logger';

/** An app in the background may be ended without notice, so queued events go out first. */
export function useFlushRudderstack(): void {
  const appState = useAppState();

  useEffect(() => {
    if (appState !== 'background') return;

    rudderStackClient.flush().catch((error: unknown) => {
      logger.error(`Failed to flush RudderStack. AppState: ${appState}`);
      logger.captureException(error);
    });
  }, [appState]);
}
