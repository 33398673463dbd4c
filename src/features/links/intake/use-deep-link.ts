import { useEffect } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { useLoading } from '@/features/common/loading-overlay';
import { onLinkOpening } from '@/features/links/routing';
import { onIncomingLink } from '@/platform/system/incoming-links';
import { logger } from '@/utils/logger';

import { handleDeepLink } from './handle-deep-link';

/** Opens the links that arrive while the app runs. The one that launched it is the splash's to open. */
export function useDeepLink(): void {
  const { setLoading } = useLoading();
  const { hideSheet } = useSheetManager();

  useEffect(
    () =>
      onIncomingLink((url) => {
        handleDeepLink({ url, setLoading }).catch((error: unknown) =>
          logger.error('Failed to handle deep link', { error, url }),
        );
      }),
    [setLoading],
  );

  // The sheet lies over every screen, and would stay over the link's.
  useEffect(() => onLinkOpening(hideSheet), [hideSheet]);
}
