import type { SheetRequest } from './types';

/** Tells one opened sheet from the next, also to code that is no component. Empty once it begins to close. */
export const openSheet: { current: SheetRequest | null } = { current: null };
