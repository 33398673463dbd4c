import type { OnKeys } from './types';

/** Android presses the focused control and scrolls the focused list by itself. */
export const onKeys: OnKeys = () => ({});
