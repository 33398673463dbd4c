import { useEffect, useState } from 'react';

import { AIMING_MS } from '@/utils/second-tap';

import { PressCover } from './press-cover';

/**
 * Lies over a control that a late answer changes, for as long as a finger may be on its way to what it was. `shown` is
 * what the answer says.
 */
export function ChangeCover({ shown }: { shown: string | null }) {
  const [settled, setSettled] = useState(shown);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), AIMING_MS);
    return () => clearTimeout(timer);
  }, [shown]);

  return shown !== settled && <PressCover />;
}
