import { late } from '../late-code';
import type { RouteEntry } from './route-stack';

/**
 * Pages for whoever tries or builds the app. The setting is read in place, not through the
 * configuration, so that the bundler drops them from every other build.
 */
export const DEMO_ROUTES: Record<string, RouteEntry> =
  process.env.EXPO_PUBLIC_DEMO === '1'
    ? {
        Catalogue: {
          getComponent: late('CatalogueScreen'),
          options: { headerShown: false },
        },
        'Long List': {
          getComponent: late('LongListScreen'),
          options: { headerShown: false },
        },
        Crash: { getComponent: () => require('@/dev-tools/crashing-screen').CrashingScreen },
      }
    : {};
