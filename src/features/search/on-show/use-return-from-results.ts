import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import type { SearchRecord } from '@/navigation';
import { useLatest } from '@/utils/hooks';

import { getSearchOnShow } from './use-search-on-show';

/**
 * For the screens where a search is made. When the user comes back from results, `takeOver` gets the search that those
 * showed last, which need not be the one that was started here.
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
