export { BLOCK_KEYS } from './block-keys';
export { FocusEntry } from './focus-entry';
export { onKeys } from './on-keys';
export type { Key } from './types';
export { useShortcuts } from './use-shortcuts';
