import { createContext, use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';

/** Changed in place, so that a move renders nothing. */
type Area = { movedAt: number };

const AreaContext = createContext<Area | undefined>(undefined);

export const useMovingArea = () => use(AreaContext);

type Props = {
  /** The keys of what stands there, in their order. Another text means a move, unless it only adds to the end. */
  layout?: string;
  children: ReactNode;
};

/** Ignores presses for a moment after its content has moved, as they were aimed at what stood there before. */
export function MovingArea({ layout, children }: Props) {
  const [area] = useState<Area>(() => ({ movedAt: 0 }));
  const drawn = useRef(layout);

  useLayoutEffect(() => {
    const before = drawn.current;
    drawn.current = layout;
    if (before && layout !== before && !layout?.startsWith(`${before},`)) area.movedAt = Date.now();
  }, [area, layout]);

  return <AreaContext value={area}>{children}</AreaContext>;
}
