import { useCallback, useState } from 'react';

export type Status = 'idle' | 'in-progress' | 'success' | 'error' | 'cancelled';

/** The state of one operation, held by the calling component. */
export function useStatus() {
  const [{ status, message }, setState] = useState<{ status: Status; message?: string }>({ status: 'idle' });

  const updateStatus = useCallback(
    (next: Status, details?: { message?: string }) => setState({ status: next, message: details?.message }),
    [],
  );

  return { status, message, updateStatus };
}
