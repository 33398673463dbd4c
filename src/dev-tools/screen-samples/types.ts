import type { SheetManager } from '@/design-system/sheet';

/**
 * The openers, by the name in the address. That of a sheet is its id. Each loads what its screen or sheet is handed,
 * and opens it as the app does.
 */
export type Samples = Record<string, (sheets: SheetManager) => unknown>;
