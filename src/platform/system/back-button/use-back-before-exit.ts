import { useBack } from './use-back';

/** For a screen with nothing below it, where system back would close the app. */
export const useBackBeforeExit: typeof useBack = useBack;
