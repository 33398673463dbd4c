import type { UseAfterMouseRelease } from './types';

/** On a phone a press takes no focus, so nothing has to wait for its end. */
export const useAfterMouseRelease: UseAfterMouseRelease = () => (action) => action();
