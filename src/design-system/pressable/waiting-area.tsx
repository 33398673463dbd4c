import { createContext, use, useEffect, useState, type ReactNode } from 'react';

type Area = { isWaiting: boolean; press?: () => unknown };

const AreaContext = createContext<Area | undefined>(undefined);

export const useWaiting = () => use(AreaContext);

type Props = { isWaiting: boolean; children: ReactNode };

/** Around controls that act on what is still on its way. The last press waits for that, and acts on it then. */
export function WaitingArea({ isWaiting, children }: Props) {
  const [area] = useState<Area>(() => ({ isWaiting }));

  useEffect(() => {
    const { press } = area;
    Object.assign(area, { isWaiting, press: undefined });
    press?.();
  }, [area, isWaiting]);

  return <AreaContext value={area}>{children}</AreaContext>;
}
