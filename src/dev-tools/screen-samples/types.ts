import type { SheetManager } from '@/design-system/sheet';

/** By the name in the address, for a sheet its id: loads what it is handed, and opens it as its callers would. */
export type Samples = Record<string, (sheets: SheetManager) => unknown>;
