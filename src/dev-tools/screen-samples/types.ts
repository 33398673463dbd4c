import type { SheetManager } from '@/design-system/sheet';

/** By the name in the address: loads what a screen is handed, and opens it as its callers would. */
export type Samples = Record<string, (sheets: SheetManager) => unknown>;
