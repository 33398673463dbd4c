import type { ReactNode } from 'react';

/** Listings cannot be hidden yet, so there is nothing to provide. */
export function ListingsProvider({ children }: { children: ReactNode }) {
  return children;
}
