import { createContext } from 'react';

import type { createListeners } from '@/utils/listeners';

/** Hears of each move of a page's content, without drawing anything. */
export const ViewportContext = createContext<ReturnType<typeof createListeners> | null>(null);
