import type { KeyboardEvent } from 'react';

import type { Key, OnKeys } from './types';

/** In the browser the toolkit answers Space on buttons only, and Enter on everything but links. */
export const onKeys: OnKeys = (handlers) => ({
  onKeyDown: (event: KeyboardEvent) => {
    const handler = handlers[(event.key === ' ' ? 'Space' : event.key) as Key];
    if (!handler) return;
    event.preventDefault();
    event.stopPropagation();
    if (!event.repeat) handler(event);
  },
});
