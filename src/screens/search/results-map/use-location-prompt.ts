import { useEffect, useState } from 'react';

import { useLocation } from '@/features/search/current-location';

let isPostcodeKnown = false;

/**
 * Looking up the device's postcode is what asks for the permission that the user's dot needs. True once that is
 * settled, whichever way.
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
