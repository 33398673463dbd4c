export { onKeys } from './on-keys';
export { useShortcuts } from './use-shortcuts';
