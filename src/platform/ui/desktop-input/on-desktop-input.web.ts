import type { FocusEvent, WheelEvent } from 'react';

import type { OnDesktopInput } from './types';

function isScrolled({ target, currentTarget }: WheelEvent): boolean {
  for (let view = target as Element | null; view && view !== currentTarget; view = view.parentElement) {
    if (view.scrollTop > 0) return true;
  }
  return false;
}

/**
 * The browser shows what has the focus by scrolling whatever hides it, and would leave a drawer askew in the sheet
 * library's frames, whose overflow we cannot set. What clips cannot be scrolled.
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
