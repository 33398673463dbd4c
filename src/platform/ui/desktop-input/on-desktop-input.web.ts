import type { FocusEvent, WheelEvent } from 'react';

import type { OnDesktopInput } from './types';

function isScrolled({ target, currentTarget }: WheelEvent): boolean {
  for (let view = target as Element | null; view && view !== currentTarget; view = view.parentElement) {
    if (view.scrollTop > 0) return true;
  }
  return false;
}

export const onDesktopInput: OnDesktopInput = ({ onWheel, onKeyboardFocus }) => ({
  onWheel: (event: WheelEvent) => {
    if (Math.abs(event.deltaY) > Math.abs(event.deltaX)) onWheel?.(event.deltaY, isScrolled(event));
  },
  onFocus: ({ target }: FocusEvent) => {
    if (target.matches(':focus-visible')) onKeyboardFocus?.();
  },
});
