export { onKeys } from './on-keys';
export type { Key } from './types';
export { useShortcuts } from './use-shortcuts';
