import { useEffect } from 'react';

import { QUARVO_WEBVIEW_BASE_URL } from '@/config';
import { notify } from '@/design-system/toast';
import { onInternetReachable } from '@/platform/system/network-status';
import { WebDataEraser } from '@/platform/ui/web-data';
import { useLastUserId } from '@/services/current-user';
import { onSessionChange, onSessionRefused } from '@/services/network';
import { onPermissionAnswered, onPushTokenRefreshed } from '@/services/push';
import { StorageKeys, useStoredBoolean } from '@/storage';
import { useLatest, useOnForeground } from '@/utils/hooks';
import { logger } from '@/utils/logger';

import { forgetEarlierUsers, signOut } from './sign-out';
import { tellServer } from './tell-server';

/** Each may be news for the server. The phone's settings announce nothing, hence the foreground as well. */
const OCCASIONS = [onSessionChange, onPermissionAnswered, onPushTokenRefreshed, onInternetReachable];

/** The API renews tokens by itself, so once it refuses the session, that has ended. */
function endRefusedSession(userId: number | undefined) {
  notify({ type: 'info', heading: 'You have been signed out', text: 'Please sign in again.' });
  void signOut({ isInterruption: true, interruptedUserId: userId });
}

/** Mounted for the whole run: keeps the server, and the web pages' storage, in line with the phone's session. */
export function SessionKeeper() {
  const [holdsOldWebData, setHoldsOldWebData] = useStoredBoolean(StorageKeys.HOLDS_OLD_WEB_DATA);
  // The answer that ends a session has taken its user out of the cache.
  const lastUserId = useLatest(useLastUserId());

  useOnForeground(tellServer);
  useEffect(() => {
    forgetEarlierUsers().catch(logger.captureException);
    tellServer();
    const stops = [
      ...OCCASIONS.map((on) => on(tellServer)),
      onSessionRefused(() => endRefusedSession(lastUserId.current)),
    ];
    return () => stops.forEach((stop) => stop());
  }, [lastUserId]);

  if (!holdsOldWebData) return null;
  return <WebDataEraser origin={QUARVO_WEBVIEW_BASE_URL} onErased={() => setHoldsOldWebData(undefined)} />;
}
