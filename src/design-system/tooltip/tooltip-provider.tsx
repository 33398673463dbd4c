import { createContext, use, useCallback, useMemo, useState, type ReactNode } from 'react';

import { getItem, setItem, StorageKeys } from '@/storage';

type Tooltips = Record<string, { isDismissed?: boolean } | undefined>;

type TooltipContextValue = { tooltips: Tooltips; dismissTooltip: (id: string) => void };

const TooltipContext = createContext<TooltipContextValue>({ tooltips: {}, dismissTooltip: () => {} });

export const useTooltipContext = () => use(TooltipContext);

const readTooltips = () => getItem<Tooltips>(StorageKeys.TOOLTIPS) ?? {};

export function TooltipProvider({ children }: { children: ReactNode }) {
  const [tooltips, setTooltips] = useState(readTooltips);

  const dismissTooltip = useCallback((id: string) => {
    // From the store and not the state, so that two dismissals before the next render both count.
    const stored = readTooltips();
    const next = { ...stored, [id]: { ...stored[id], isDismissed: true } };
    setItem(StorageKeys.TOOLTIPS, next);
    setTooltips(next);
  }, []);

  const value = useMemo(() => ({ tooltips, dismissTooltip }), [tooltips, dismissTooltip]);
  return <TooltipContext value={value}>{children}</TooltipContext>;
}
