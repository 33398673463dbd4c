import type * as Library from '@amplitude/experiment-react-native-client';

import { AMPLITUDE_DEPLOYMENT_KEY } from '@/config';
import { logger } from '@/utils/logger';

import type { ExperimentClient, ExperimentOptions } from './types';

export function createExperimentClient(options: ExperimentOptions): ExperimentClient {
  let client: Library.ExperimentClient | undefined;

  return {
    async start(user) {
      if (!AMPLITUDE_DEPLOYMENT_KEY) return;

      const { Experiment }: typeof Library = require('@amplitude/experiment-react-native-client');
      client ??= Experiment.initialize(AMPLITUDE_DEPLOYMENT_KEY, {
        serverZone: 'EU',
        fetchTimeoutMillis: options.fetchTimeoutMillis,
        exposureTrackingProvider: {
          // The library drops the promise, so its failure is owned here.
          track: (exposure) =>
            options.exposureTrackingProvider.track(exposure).catch(logger.captureException),
        },
      });
      await client.start(user);
    },
    variant: (flag, fallback) => client?.variant(flag, fallback) ?? { value: fallback },
    all: () => client?.all() ?? {},
  };
}
