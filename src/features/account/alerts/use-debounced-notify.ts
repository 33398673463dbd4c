import { useMemo } from 'react';

import { notify, type ToastRequest } from '@/design-system/toast';
import { debounce } from '@/utils/async';
import { useLatest } from '@/utils/hooks';

/** Gives a trigger that raises the toast once a burst of calls is over, also for somebody who has gone on by then. */
export function useDebouncedNotify(toast: ToastRequest | (() => ToastRequest), delay = 1000): () => void {
  const latestToast = useLatest(toast);
  return useMemo(
    () =>
      debounce(() => {
        const { current } = latestToast;
        notify(typeof current === 'function' ? current() : current);
      }, delay),
    [delay, latestToast],
  );
}
