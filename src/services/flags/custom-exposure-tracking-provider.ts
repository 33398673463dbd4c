import type { Exposure } from '@/platform/vendors/experiments';
import { trackEventAsync } from '@/services/analytics';

export class CustomExposureTrackingProvider {
  async track({ flag_key, variant, experiment_key }: Exposure): Promise<void> {
    // A flag that belongs to no experiment is a plain switch, and is not measured.
    if (!experiment_key) return;

    await trackEventAsync({
      eventName: 'Experiment Exposure',
      sendToRudderStackOnly: false,
      taxonomy: { flag_key, variant, experiment_key },
    });
  }
}
