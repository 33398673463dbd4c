import { useDeferredValue } from 'react';

/** False in the first frame and true from the next, for what the first need not wait for. */
export const useIsDrawn = () => useDeferredValue(true, false);
