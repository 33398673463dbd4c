import { createContext, use, useLayoutEffect, useRef, useState, type ReactNode } from 'react';

/** Changed in place, so that a move renders nothing. */
type Area = { movedAt: number };

const AreaContext = createContext<Area | undefined>(undefined);

export const useMovingArea = () => use(AreaContext);

function useNoteMoves(area: Area | undefined, layout: string | undefined): void {
  const drawn = useRef(layout);

  useLayoutEffect(() => {
    const before = drawn.current;
    drawn.current = layout;
    const hasOnlyGrown = layout?.startsWith(`${before},`);
    if (area && before && layout !== before && !hasOnlyGrown) area.movedAt = Date.now();
  }, [area, layout]);
}

/** For what grows and shrinks in a list, and so moves all that stands below it in the area around. */
export const useMoveOnChange = (size: string): void => useNoteMoves(use(AreaContext), size);

type Props = {
  /** The keys of what stands there, in their order. Another text means a move, unless it only adds to the end. */
  layout?: string;
  children: ReactNode;
};

/** Ignores presses for a moment after its content has moved, as they were aimed at what stood there before. */
export function MovingArea({ layout, children }: Props) {
  const [area] = useState<Area>(() => ({ movedAt: 0 }));
  useNoteMoves(area, layout);
  return <AreaContext value={area}>{children}</AreaContext>;
}
