import { useEffect } from 'react';

import { useLatest } from '@/utils/hooks';

import type { UseWheel } from './types';

const LINE_HEIGHT = 32;

/** React's own wheel listener is passive, and could not keep the browser from zooming the whole page. */
export const useWheel: UseWheel = (view, onTurn) => {
  const latestTurn = useLatest(onTurn);

  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;

    const listener = (event: WheelEvent) => {
      event.preventDefault();
      const { left, top } = element.getBoundingClientRect();
      const unit = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : LINE_HEIGHT;
      latestTurn.current({
        x: event.clientX - left,
        y: event.clientY - top,
        deltaX: event.deltaX * unit,
        deltaY: event.deltaY * unit,
        isPinch: event.ctrlKey,
      });
    };
    element.addEventListener('wheel', listener, { passive: false });
    return () => element.removeEventListener('wheel', listener);
  }, [view, latestTurn]);
};
