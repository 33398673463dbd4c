import { useMemo } from 'react';

import { notify, type ToastRequest } from '@/design-system/toast';
import { debounce } from '@/utils/async';
import { useLatest } from '@/utils/hooks';

/**
 * Returns a function that shows the toast, if there is one, once a burst of its calls is over. The toast also comes
 * when the user has left the screen by then.
 */
export function useDebouncedNotify(
  toast: ToastRequest | (() => ToastRequest | undefined),
  delay = 1000,
): () => void {
  const latestToast = useLatest(toast);
  return useMemo(
    () =>
      debounce(() => {
        const { current } = latestToast;
        const request = typeof current === 'function' ? current() : current;
        if (request) notify(request);
      }, delay),
    [delay, latestToast],
  );
}
