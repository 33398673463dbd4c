import type { SheetTable } from '@/design-system/sheet';

/**
 * What the one bottom sheet can show, by id. Write the id as text and `require` the content inside
 * `getContent`, so that no feature is loaded before its sheet opens.
 */
export const SHEETS: SheetTable = {};
