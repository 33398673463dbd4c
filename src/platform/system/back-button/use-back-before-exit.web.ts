import type { useBack } from './use-back';

/** A browser's back leads to the page that the visitor came from, which is not ours to prevent. */
export const useBackBeforeExit: typeof useBack = () => {};
