import { useDeferredValue, type ReactNode } from 'react';

/** Draws its children just after the first frame, so that what can be seen does not wait for them. */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
