import { useEffect, useRef } from 'react';

import { useSheetManager } from './global-sheet-context';

/** For closing after a request: by then the user may have closed this sheet and opened another. */
export function useHideOwnSheet(): () => void {
  const { hideSheet } = useSheetManager();
  const isShown = useRef(false);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  return () => {
    if (isShown.current) hideSheet();
  };
}
