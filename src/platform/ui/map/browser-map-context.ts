import { createContext } from 'react';

import type { BrowserMap } from '@/platform/ui/map-engine';

export const BrowserMapContext = createContext<BrowserMap | undefined>(undefined);
