import { useState } from 'react';

import { useLateModule } from '@/utils/late-modules';

import type * as AdViews from './views';

declare module '@/utils/late-modules' {
  interface LateModules {
    adViews: typeof AdViews;
  }
}

/** The code that loads and draws ads, which no home waits for. Undefined until it comes, null if it cannot. */
export function useAdViews(): typeof AdViews | null | undefined {
  const [hasFailed, setHasFailed] = useState(false);
  return useLateModule('adViews', () => setHasFailed(true)) ?? (hasFailed ? null : undefined);
}
