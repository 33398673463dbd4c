import { useLayoutEffect, useRef, type CSSProperties, type UIEvent } from 'react';

import type { PagerProps } from './types';

const ROW: CSSProperties = {
  flex: 1,
  minHeight: 0,
  display: 'flex',
  overflowY: 'hidden',
  overscrollBehaviorX: 'contain',
  scrollSnapType: 'x mandatory',
  scrollbarWidth: 'none',
};

const PAGE: CSSProperties = {
  position: 'relative',
  flex: '0 0 100%',
  minWidth: 0,
  display: 'flex',
  flexDirection: 'column',
  scrollSnapAlign: 'start',
  scrollSnapStop: 'always',
};

/** A row that snaps to its pages. A finger or a touchpad turns them; a mouse cannot. */
export function Pager({ pages, index, onSwipe, canSwipe }: PagerProps) {
  const row = useRef<HTMLDivElement>(null);
  const shown = useRef({ index, count: 0 });
  // The pages that pass by on the way to one that was asked for are not the user's choice.
  const isTravelling = useRef(false);

  useLayoutEffect(() => {
    const hasSamePages = shown.current.count === pages.length;
    if (hasSamePages && shown.current.index === index) return;
    shown.current = { index, count: pages.length };
    isTravelling.current = hasSamePages;
    row.current?.scrollTo({
      left: index * row.current.clientWidth,
      behavior: hasSamePages ? 'smooth' : 'instant',
    });
  }, [index, pages.length]);

  function follow({ currentTarget: { scrollLeft, clientWidth } }: UIEvent<HTMLDivElement>) {
    const nearest = Math.round(scrollLeft / clientWidth);
    if (nearest === shown.current.index) isTravelling.current = false;
    else if (!isTravelling.current && clientWidth > 0) {
      shown.current.index = nearest;
      onSwipe(nearest);
    }
  }

  return (
    <div
      ref={row}
      onScroll={follow}
      onTouchMove={() => (isTravelling.current = false)}
      style={{ ...ROW, overflowX: canSwipe ? 'auto' : 'hidden' }}
    >
      {pages.map(({ key, content }, position) => (
        <div key={key} inert={position !== index} aria-hidden={position !== index} style={PAGE}>
          {content}
        </div>
      ))}
    </div>
  );
}
