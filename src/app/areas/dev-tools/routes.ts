import { late } from '../../late-code';
import { text } from '../address-fields';
import { NO_HEADER, type RouteRow } from '../area';

/**
 * Pages for trying and testing the app. The setting is read in place, not through the configuration, so that the
 * bundler drops them from every other build.
 */
export const DEMO_ROUTES: Record<string, RouteRow> =
  process.env.EXPO_PUBLIC_DEMO === '1'
    ? {
        Catalogue: { screen: late('CatalogueScreen'), options: NO_HEADER },
        'Long List': { screen: late('LongListScreen'), options: NO_HEADER },
        Sample: { screen: late('SampleScreen'), options: NO_HEADER, address: { of: text } },
        Crash: {
          screen: () =>
            (require('@/dev-tools/crashing-screen') as typeof import('@/dev-tools/crashing-screen'))
              .CrashingScreen,
        },
      }
    : {};
