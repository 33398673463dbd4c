import { createContext, useEffect, useState } from 'react';

type Area = { isWaiting: boolean; press?: () => unknown };

/**
 * Around controls that act on what is still on its way, wherever they stand. The last press of any of them waits for that,
 * and acts on it then.
 */
export const WaitingArea = createContext<Area | undefined>(undefined);

/** The `value` of all areas that wait for the same. */
export function useWaitingArea(isWaiting: boolean): Area {
  const [area] = useState<Area>(() => ({ isWaiting }));

  useEffect(() => {
    const { press } = area;
    Object.assign(area, { isWaiting, press: undefined });
    press?.();
  }, [area, isWaiting]);

  return area;
}
