import type { FocusEvent, WheelEvent } from 'react';

import type { OnDesktopInput } from './types';

function isScrolled({ target, currentTarget }: WheelEvent): boolean {
  for (let view = target as Element | null; view && view !== currentTarget; view = view.parentElement) {
    if (view.scrollTop > 0) return true;
  }
  return false;
}

/**
 * The browser scrolls to what gets the focus, which would leave a drawer askew in the sheet library's frames. The
 * library sets their overflow to "hidden", which can still be scrolled; "clip" cannot.
 */
function keepFramesStill(content: Element) {
  for (let frame = content.parentElement; frame; frame = frame.parentElement) {
    if (frame.style.overflow === 'hidden') frame.style.overflow = 'clip';
  }
}

export const onDesktopInput: OnDesktopInput = ({ onWheel, onKeyboardFocus }) => ({
  onWheel: (event: WheelEvent) => {
    if (Math.abs(event.deltaY) > Math.abs(event.deltaX)) onWheel?.(event.deltaY, isScrolled(event));
  },
  onFocus: ({ target, currentTarget }: FocusEvent) => {
    keepFramesStill(currentTarget);
    if (target.matches(':focus-visible')) onKeyboardFocus?.();
  },
});
