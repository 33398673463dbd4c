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
  // Scripts and the browser itself move the row too, as when something is scrolled into view.
  const isSwiping = useRef(false);

  useLayoutEffect(() => {
    const hasSamePages = shown.current.count === pages.length;
    if (hasSamePages && shown.current.index === index) return;
    shown.current = { index, count: pages.length };
    isSwiping.current = false;
    row.current?.scrollTo({
      left: index * row.current.clientWidth,
      behavior: hasSamePages ? 'smooth' : 'instant',
    });
  }, [index, pages.length]);

  function follow({ currentTarget: { scrollLeft, clientWidth } }: UIEvent<HTMLDivElement>) {
    const nearest = Math.round(scrollLeft / clientWidth);
    if (!isSwiping.current || clientWidth === 0 || nearest === shown.current.index) return;
    shown.current.index = nearest;
    onSwipe(nearest);
  }

  function settle({ currentTarget }: UIEvent<HTMLDivElement>) {
    if (!isSwiping.current) currentTarget.scrollLeft = shown.current.index * currentTarget.clientWidth;
    isSwiping.current = false;
  }

  return (
    <div
      ref={row}
      onScroll={follow}
      onScrollEnd={settle}
      onTouchMove={() => (isSwiping.current = true)}
      onWheel={({ deltaX }) => (isSwiping.current ||= deltaX !== 0)}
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
