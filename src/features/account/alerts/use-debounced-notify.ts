import { useCallback, useEffect, useRef } from 'react';

import { notify, type ToastRequest } from '@/design-system/toast';
import { useLatest } from '@/utils/hooks';

/** Gives a trigger that raises the toast once a burst of calls is over. Unmounting drops a waiting toast. */
export function useDebouncedNotify(toast: ToastRequest, delay = 1000): () => void {
  const latestToast = useLatest(toast);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => notify(latestToast.current), delay);
  }, [delay, latestToast]);
}
