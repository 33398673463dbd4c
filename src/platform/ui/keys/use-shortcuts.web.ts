import { useEffect } from 'react';

import { useLatest } from '@/utils/hooks';

import type { UseShortcuts } from './types';

export const useShortcuts: UseShortcuts = (enabled, handlers) => {
  const latestHandlers = useLatest(handlers);

  useEffect(() => {
    if (!enabled) return;

    const listener = (event: KeyboardEvent) => {
      const handler = latestHandlers.current[event.key];
      // With a modifier these keys are the browser's: history, and the size of the page.
      if (!handler || event.altKey || event.ctrlKey || event.metaKey) return;
      event.preventDefault();
      handler();
    };
    window.addEventListener('keydown', listener);
    return () => window.removeEventListener('keydown', listener);
  }, [enabled, latestHandlers]);
};
