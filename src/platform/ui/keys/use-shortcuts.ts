import type { UseShortcuts } from './types';

export const useShortcuts: UseShortcuts = () => {};
