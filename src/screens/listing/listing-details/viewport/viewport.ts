import { createContext } from 'react';

/** Tells those who ask that a page's content has moved, without drawing anything. */
export function createViewport() {
  const listeners = new Set<() => void>();

  return {
    reportMove: () => listeners.forEach((listener) => listener()),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const ViewportContext = createContext<ReturnType<typeof createViewport> | null>(null);
