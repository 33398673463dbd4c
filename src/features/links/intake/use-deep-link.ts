import { useEffect } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { onOpening } from '@/features/common/arrival';
import { onIncomingLink } from '@/platform/system/incoming-links';
import { logger } from '@/utils/logger';

import { handleDeepLink } from './handle-deep-link';

/** Opens the links that arrive while the app runs. The one that launched it is the splash's to open. */
export function useDeepLink(): void {
  const { hideSheet } = useSheetManager();

  useEffect(
    () =>
      onIncomingLink((url) => {
        handleDeepLink({ url }).catch((error: unknown) =>
          logger.error('Failed to handle deep link', { error, url }),
        );
      }),
    [],
  );

  // The sheet lies over every screen, and would stay over the link's.
  useEffect(() => onOpening(hideSheet), [hideSheet]);
}
