import { useMemo } from 'react';

import { useSmartTags } from '@/features/search/filters';
import { selectFilterEntry } from '@/state/search';
import type { SearchParamsFilters } from '@/state/search-filters';
import { useAppSelector } from '@/state/store';

import { computeFilters, isChipShown, type AppliedFilterChip } from './compute-filters';

export function useShownChips(filters: SearchParamsFilters): AppliedFilterChip[] {
  const { activeSmartTags } = useSmartTags(filters.section);
  const radiusEntry = useAppSelector(selectFilterEntry('radius'));
  return useMemo(
    () => computeFilters(filters, activeSmartTags, radiusEntry).filter(isChipShown),
    [filters, activeSmartTags, radiusEntry],
  );
}
