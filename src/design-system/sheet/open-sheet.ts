import type { SheetRequest } from './types';

/** The open sheet, also for code that is no component. Each opening is another object. Null once it begins to close. */
export const openSheet: { current: SheetRequest | null } = { current: null };

export const isSheetOpen = (): boolean => openSheet.current !== null;
