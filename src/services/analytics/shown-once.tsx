import { createContext, useState, type ReactNode } from 'react';

export const ShownOnceContext = createContext<Set<string> | undefined>(undefined);

/** What is shown in here counts once, also where a list that is filtered or loaded again draws it anew. */
export function ShownOnce({ children }: { children: ReactNode }) {
  const [shown] = useState(() => new Set<string>());
  return <ShownOnceContext value={shown}>{children}</ShownOnceContext>;
}
