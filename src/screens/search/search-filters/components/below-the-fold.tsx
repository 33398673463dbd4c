import type { ReactNode } from 'react';

import { useIsDrawn } from '@/utils/hooks';

/** Draws its children just after the first frame, so that what can be seen does not wait for them. */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useIsDrawn() ? children : null;
}
