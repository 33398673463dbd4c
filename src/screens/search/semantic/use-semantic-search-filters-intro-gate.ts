import { useEffect } from 'react';

import { useSheetManager } from '@/design-system/sheet';
import { StorageKeys, useStoredBoolean } from '@/storage';

import { SEMANTIC_SEARCH_FILTERS_INTRO_SHEET_ID } from './components/intro-sheet';

/** Opens the introduction once on this device. It counts as seen from then on, however it is closed. */
export function useSemanticSearchFiltersIntroGate(): void {
  const { showSheet } = useSheetManager();
  const [hasSeenIntro, setHasSeenIntro] = useStoredBoolean(StorageKeys.SEMANTIC_SEARCH_FILTERS_INTRO_SEEN);

  useEffect(() => {
    if (hasSeenIntro === true) return;
    setHasSeenIntro(true);
    showSheet(SEMANTIC_SEARCH_FILTERS_INTRO_SHEET_ID, { payload: {}, variant: 'rounded' });
  }, [hasSeenIntro, setHasSeenIntro, showSheet]);
}
