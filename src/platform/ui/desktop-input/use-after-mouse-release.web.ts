import { useEffect, useRef } from 'react';

import type { UseAfterMouseRelease } from './types';

// A browser moves the focus when the button goes down, and clicks only if the same element is under the
// pointer when it comes up.
export const useAfterMouseRelease: UseAfterMouseRelease = () => {
  const isDown = useRef(false);

  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    window.addEventListener('mousedown', () => (isDown.current = true), options);
    window.addEventListener('mouseup', () => (isDown.current = false), options);
    return () => listening.abort();
  }, []);

  return (action) => {
    if (isDown.current) window.addEventListener('mouseup', action, { capture: true, once: true });
    else action();
  };
};
