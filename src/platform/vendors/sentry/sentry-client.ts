/*
 * Loads Sentry only when a DSN is configured and passes the app's calls on to it. Until `init` has
 * finished, or without a DSN, `sentry` is undefined: reports are dropped and `wrap` gives the
 * component back unchanged.
 */
import type * as Library from '@sentry/react-native';

import { SENTRY_DSN } from '@/config';

import type { SentryClient } from './types';

let sentry: typeof Library | undefined;
let navigation: ReturnType<typeof Library.reactNavigationIntegration> | undefined;

export const sentryClient: SentryClient = {
  init(filters) {
    if (!SENTRY_DSN) return;

    const library: typeof Library = require('@sentry/react-native');
    // Kept outside `init` because the same instance must be both registered with Sentry and given
    // the navigation container later.
    navigation = library.reactNavigationIntegration({ enableTimeToInitialDisplay: true });
    // Profiling applies to traced transactions only: of 1000, about 5 are traced (0.005) and half
    // of those profiled, so 2 or 3.
    library.init({
      dsn: SENTRY_DSN,
      debug: false,
      environment: 'production',
      tracesSampleRate: 0.005,
      profilesSampleRate: 0.5,
      appHangTimeoutInterval: 2,
      enableAutoPerformanceTracing: true,
      enableNativeFramesTracking: true,
      enableStallTracking: true,
      enableAppStartTracking: true,
      enableUserInteractionTracing: true,
      integrations: [navigation, library.graphqlIntegration({ endpoints: [/\/graphql/] })],
      ...filters,
    });
    sentry = library;
  },
  wrap: (Root) => sentry?.wrap(Root) ?? Root,
  registerNavigationContainer: (navigationRef) => navigation?.registerNavigationContainer(navigationRef),
  captureException: (error, extra) => sentry?.captureException(error, { extra }),
  captureFeedback: (feedback) => sentry?.captureFeedback(feedback),
  setUser: (user) => sentry?.setUser(user),
  setContext: (name, context) => sentry?.setContext(name, context),
};
