import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * Shows what was changed elsewhere, on another device too. Gives `reload`, which never rejects because
 * the query's own result tells of a failure, and `whenReloaded`, which waits for the latest one.
 */
export function useRefetchOnFocus(refetch: () => Promise<unknown>) {
  const latest = useRef<Promise<unknown>>(undefined);
  const reload = useCallback(() => {
    latest.current = refetch().catch(() => undefined);
  }, [refetch]);

  useFocusEffect(reload);

  return { reload, whenReloaded: () => latest.current };
}
