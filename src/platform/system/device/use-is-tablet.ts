import { IS_TABLET } from './device-constants';

/** Whether to lay out for a tablet. A phone that is turned on its side stays a phone. */
export const useIsTablet = () => IS_TABLET;
