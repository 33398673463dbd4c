import { createContext } from 'react';

import type { BrowserMap } from './browser-map';

export const BrowserMapContext = createContext<BrowserMap | undefined>(undefined);
