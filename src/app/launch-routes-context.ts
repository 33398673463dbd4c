import { createContext } from 'react';

import type { RootRoute } from '@/navigation';

/**
 * Gives the routes for the address that the browser was opened at. The navigators know them and mount
 * the splash, which therefore cannot import them from there.
 */
export const LaunchRoutesContext = createContext<() => RootRoute[] | undefined>(() => undefined);
