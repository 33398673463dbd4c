import type * as Library from '@amplitude/experiment-react-native-client';

import { AMPLITUDE_DEPLOYMENT_KEY, USES_DEMO_SERVER } from '@/config';
import { logger } from '@/utils/logger';

import type { ExperimentClient, ExperimentOptions } from './types';

export function createExperimentClient(options: ExperimentOptions): ExperimentClient {
  // Read in place, so that the bundler drops the demo's client from release builds.
  if ((__DEV__ || process.env.EXPO_PUBLIC_DEMO === '1') && USES_DEMO_SERVER) {
    return (require('./create-demo-client') as typeof import('./create-demo-client')).createDemoClient(
      options,
    );
  }

  let client: Library.ExperimentClient | undefined;

  return {
    async start(user) {
      if (!AMPLITUDE_DEPLOYMENT_KEY || USES_DEMO_SERVER) return;

      const { Experiment }: typeof Library = require('@amplitude/experiment-react-native-client');
      client ??= Experiment.initialize(AMPLITUDE_DEPLOYMENT_KEY, {
        serverZone: 'EU',
        fetchTimeoutMillis: options.fetchTimeoutMillis,
        // The variants are fixed at the start, so later settings would change nothing.
        pollOnStart: false,
        exposureTrackingProvider: {
          // The library drops the promise, so its failure is owned here.
          track(exposure) {
            options.exposureTrackingProvider.track(exposure).catch(logger.captureException);
          },
        },
      });
      await client.start(user);
    },
    variant: (flag, fallback) => client?.variant(flag, fallback) ?? { value: fallback },
    all: () => client?.all() ?? {},
  };
}
