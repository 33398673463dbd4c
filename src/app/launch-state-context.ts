import { createContext } from 'react';

import type { ResetState } from '@/navigation';

/**
 * Gives the navigation state for the address that the browser was opened at. The navigators know it
 * and mount the splash, which therefore cannot import it from them.
 */
export const LaunchStateContext = createContext<() => ResetState | undefined>(() => undefined);
