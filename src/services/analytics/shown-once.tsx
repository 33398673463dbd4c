import { createContext, type ReactNode } from 'react';

import { useKeptBox } from '@/utils/hooks';

export const ShownOnceContext = createContext<Set<string> | undefined>(undefined);

type Props = {
  /** A name under which it is remembered what was counted, while the page unmounts this. */
  keptAs?: string;
  children: ReactNode;
};

/** What is shown in here counts once, also where a list that is filtered or loaded again draws it anew. */
export function ShownOnce({ keptAs, children }: Props) {
  const { value: shown } = useKeptBox(keptAs, new Set<string>());
  return <ShownOnceContext value={shown}>{children}</ShownOnceContext>;
}
