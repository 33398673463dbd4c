import { useCallback, useState } from 'react';

import { getDevicePosition } from '@/platform/system/location';
import { getLocationByPostcode } from '@/services/geocoding';
import type { Coordinates } from '@/utils/coordinates';
import { logger } from '@/utils/logger';

/** Why there is no place to search around. */
export type Obstacle = 'refused' | 'no-position' | 'not-covered' | 'failed';

type Answer = { postcode: string } | { postcode: null; obstacle: Obstacle };

const without = (obstacle: Obstacle): Answer => ({ postcode: null, obstacle });

async function findPostcode(): Promise<Answer> {
  let position: Coordinates | null;
  try {
    position = await getDevicePosition();
  } catch (error) {
    logger.warning('The position of the device is not available', { error });
    return without('no-position');
  }
  if (!position) return without('refused');

  let obstacle: Obstacle = 'not-covered';
  const postcode = await getLocationByPostcode(position, () => {
    obstacle = 'failed';
  });
  return postcode ? { postcode } : without(obstacle);
}

export function useLocation() {
  const [inProgress, setInProgress] = useState(false);

  const getCurrentLocationPostcode = useCallback(async () => {
    setInProgress(true);
    const answer = await findPostcode();
    setInProgress(false);
    return answer;
  }, []);

  return { getCurrentLocationPostcode, inProgress };
}
