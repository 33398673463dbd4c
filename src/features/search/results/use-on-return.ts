import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { useIsOnShow, useLatest } from '@/utils/hooks';

/**
 * Calls back when the caller can be seen again after the app was left or another screen lay above, and says for how long
 * nobody has seen it.
 */
export function useOnReturn(onReturn: (unseenMs: number) => void): void {
  const latest = useLatest(onReturn);
  const isOnShow = useIsOnShow();
  const lastSeenAt = useRef<number>(undefined);

  useEffect(() => {
    if (!isOnShow) return undefined;

    // An app that has been left may get another screen above this one before it is seen again.
    function leave() {
      lastSeenAt.current ??= Date.now();
    }
    function comeBack() {
      const seenAt = lastSeenAt.current;
      lastSeenAt.current = undefined;
      // The phone's clock may have been set back since.
      if (seenAt !== undefined) latest.current(Math.abs(Date.now() - seenAt));
    }

    comeBack();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') comeBack();
      else leave();
    });
    return () => {
      subscription.remove();
      leave();
    };
  }, [isOnShow, latest]);
}
