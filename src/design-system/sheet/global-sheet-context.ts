import { createContext, use } from 'react';

import type { SheetManager } from './types';

export const GlobalSheetContext = createContext<SheetManager | null>(null);

export function useSheetManager(): SheetManager {
  const manager = use(GlobalSheetContext);
  if (!manager) throw new Error('useSheetManager must be used within GlobalSheetProvider');
  return manager;
}
