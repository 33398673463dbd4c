import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import type { SearchRecord } from '@/navigation';
import { useLatest } from '@/utils/hooks';

import { getSearchOnShow } from './use-search-on-show';

/**
 * For the screens that a search is made on: when the user goes back to one from results, it belongs to the search
 * that those showed last, which need not be the one that it began.
 */
export function useReturnFromResults(takeOver: (search: SearchRecord) => void): void {
  const known = useRef(getSearchOnShow());
  const latestTakeOver = useLatest(takeOver);

  useFocusEffect(
    useCallback(() => {
      const shown = getSearchOnShow();
      if (!shown || shown === known.current) return;
      known.current = shown;
      latestTakeOver.current(shown);
    }, [latestTakeOver]),
  );
}
