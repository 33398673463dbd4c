import { AmplitudeFlag, useIsFlagOn } from '@/services/flags';

import { isSizeSort } from '../sort/sort-orders';
import type { SortedSearchParams } from '../use-search-params';
import { Notice } from './notice';

function getSizeNotice({ filters, sortOrder }: SortedSearchParams): string | undefined {
  if (filters.sizeSqft) return "Properties that don't have floor area available will not be shown.";
  return isSizeSort(sortOrder)
    ? "Properties that don't have floor area available will be shown at the bottom of the results."
    : undefined;
}

/** Says what a search by floor area does with the homes that have none. */
export function SizeNotice({ searchParams }: { searchParams: SortedSearchParams }) {
  const text = useIsFlagOn(AmplitudeFlag.SIZE_DISPLAY) && getSizeNotice(searchParams);
  return text ? <Notice icon="alertInformation" text={text} /> : null;
}
