import type { FocusEvent, WheelEvent } from 'react';

import type { OnDesktopInput } from './types';

export const onDesktopInput: OnDesktopInput = ({ onWheel, onKeyboardFocus }) => ({
  onWheel: (event: WheelEvent) => onWheel?.(event.deltaY),
  onFocus: ({ target }: FocusEvent) => {
    if (target.matches(':focus-visible')) onKeyboardFocus?.();
  },
});
