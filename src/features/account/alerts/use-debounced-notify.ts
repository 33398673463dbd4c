import { useEffect, useMemo } from 'react';

import { notify, type ToastRequest } from '@/design-system/toast';
import { debounce } from '@/utils/async';
import { useLatest } from '@/utils/hooks';

const DELAY_MS = 1000;

/** Gives a trigger that raises the toast once a burst of calls is over. Unmounting drops a waiting toast. */
export function useDebouncedNotify(toast: ToastRequest): () => void {
  const latestToast = useLatest(toast);
  const trigger = useMemo(() => debounce(() => notify(latestToast.current), DELAY_MS), [latestToast]);

  useEffect(() => trigger.cancel, [trigger]);

  return trigger;
}
