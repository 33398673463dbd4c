import { getOptionLabel } from '@/features/search/labels';
import type { FilterOption } from '@/state/search-filters';

export const THIS_AREA_ONLY = 'This area only';

/** A link may hold a radius that no row offers. */
export function getRadiusChipLabel(radius: string | undefined, options: readonly FilterOption[]): string {
  const miles = Number(radius);
  if (!(miles > 0)) return THIS_AREA_ONLY;
  return getOptionLabel(options, String(miles)) ?? `Within ${miles} miles`;
}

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
