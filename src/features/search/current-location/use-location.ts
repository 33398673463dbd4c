import { useCallback, useState } from 'react';

import { getDevicePosition } from '@/platform/system/location';
import { getLocationByPostcode } from '@/services/geocoding';
import { logger } from '@/utils/logger';

/** Each look-up answers whoever asked for it, and nobody else: the postcode, or null when there is none. */
export function useLocation() {
  const [inProgress, setInProgress] = useState(false);

  const getCurrentLocationPostcode = useCallback(async (onRefused?: () => void) => {
    setInProgress(true);
    try {
      const position = await getDevicePosition();
      if (!position) onRefused?.();
      return position && (await getLocationByPostcode(position));
    } catch (error) {
      logger.warning('The position of the device is not available', { error });
      return null;
    } finally {
      setInProgress(false);
    }
  }, []);

  return { getCurrentLocationPostcode, inProgress };
}
