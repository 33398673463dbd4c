import { createContext, use, type ReactNode, type RefObject } from 'react';

import { useLatest } from '@/utils/hooks';

const RowItemContext = createContext<Readonly<RefObject<string | undefined>>>({ current: undefined });

/** What the row around shows now. Another item renders nothing again. */
export const useRowItem = () => use(RowItemContext);

type Props = { id: string; children: ReactNode };

/** Tells the controls of a row which item it shows, since a list reuses its rows for other items as it scrolls. */
export function RowItem({ id, children }: Props) {
  return <RowItemContext value={useLatest(id)}>{children}</RowItemContext>;
}
