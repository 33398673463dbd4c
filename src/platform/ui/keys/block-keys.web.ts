/** A browser keeps the keyboard's focus in what has opened. */
export const BLOCK_KEYS: object = {};
