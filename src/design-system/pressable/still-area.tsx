import { createContext, use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';

type Area = { movedAt: number };

const AreaContext = createContext<Area | undefined>(undefined);

/** Read at each press, so that a move draws nothing anew. */
export const useStillArea = () => use(AreaContext);

/** For a press that moves what stands around it. */
export function useMoveArea(): () => void {
  const area = use(AreaContext);
  return () => {
    if (area) area.movedAt = Date.now();
  };
}

/** `layout` names what stands where. What an empty list gets, or another one at its end, moves nothing. */
type Props = { layout?: string; children: ReactNode };

/**
 * For things that change places. A finger that was on its way to one of them would press its neighbour, so for a moment
 * none of them counts a press.
 */
export function StillArea({ layout, children }: Props) {
  const [area] = useState<Area>(() => ({ movedAt: 0 }));
  const drawn = useRef(layout);

  useLayoutEffect(() => {
    const before = drawn.current;
    drawn.current = layout;
    if (before && layout !== before && !layout?.startsWith(`${before},`)) area.movedAt = Date.now();
  }, [area, layout]);

  return <AreaContext value={area}>{children}</AreaContext>;
}
