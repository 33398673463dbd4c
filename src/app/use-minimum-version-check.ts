import { APP_VERSION } from '@/platform/system/device';
import { getValue, RemoteConfigurableFeature } from '@/services/remote-config';

import { isVersionBelowMinimum } from './is-version-below-minimum';

/** True when the app is too old to be used. */
export function useMinimumVersionCheck(): boolean {
  return isVersionBelowMinimum(APP_VERSION, getValue(RemoteConfigurableFeature.MINIMUM_APP_VERSION));
}
