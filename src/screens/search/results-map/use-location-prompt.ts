import { useEffect, useState } from 'react';

import { useLocation } from '@/features/search/current-location';

let isPostcodeKnown = false;

/**
 * Looks up the device's postcode, because that asks for the permission that the user's dot on the map needs. True once
 * the look-up is over, also without a result.
 */
export function useLocationPrompt(): boolean {
  const { getCurrentLocationPostcode } = useLocation();
  const [isSettled, setIsSettled] = useState(isPostcodeKnown);

  useEffect(() => {
    if (isPostcodeKnown) return;
    void getCurrentLocationPostcode().then(({ postcode }) => {
      isPostcodeKnown = postcode !== null;
      setIsSettled(true);
    });
  }, [getCurrentLocationPostcode]);

  return isSettled;
}
