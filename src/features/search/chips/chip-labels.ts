import { getOptionLabel } from '@/features/search/labels';
import type { FilterOption } from '@/state/search-filters';

export function getTriStateLabel(name: string, value: string | undefined): string {
  if (value === 'true') return `${name} only`;
  return `${value === 'false' ? 'Exclude' : 'Include'} ${name.toLowerCase()}`;
}

export function getNewHomesLabel(value: string | undefined): string {
  if (value === 'only') return 'New homes only';
  return value === 'exclude' ? 'Exclude new homes' : 'Include new homes';
}

/** In the order of the values; one without a row is left out. */
export function joinOptionLabels(options: readonly FilterOption[], values: readonly string[] = []): string {
  return values.flatMap((value) => getOptionLabel(options, value) ?? []).join(', ');
}
