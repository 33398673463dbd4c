import type { ReactNode } from 'react';

export type PagerProps = {
  /** A page keeps its state when others come or go. */
  pages: readonly { key: string; content: ReactNode }[];
  index: number;
  /** The user has swiped to another page. A move that was asked for through `index` is not reported. */
  onSwipe: (index: number) => void;
  canSwipe: boolean;
};
