import {
  DURATION,
  PROPERTY_SUB_TYPES,
  RADIUS,
  TRANSPORT_TYPE,
  type FilterOption,
} from '@/state/search-filters';

type Choices = readonly string[] | null | undefined;

const PROPERTY_TYPE_LABELS: FilterOption[] = [{ value: 'houses', label: 'Houses' }, ...PROPERTY_SUB_TYPES];

const TENURE_LABELS = new Map([
  ['leasehold', 'Leasehold'],
  ['freehold', 'Freehold'],
  ['share_of_freehold', 'Share Of Freehold'],
]);

function hasChoice(values: Choices): values is readonly string[] {
  return !!values && values.length > 0 && !values.includes('');
}

/** In the order of the values; one without a label is left out. */
function joinLabels(
  values: readonly string[],
  labels: ReadonlyMap<string | undefined, string | undefined>,
): string {
  return values
    .map((value) => labels.get(value))
    .filter(Boolean)
    .join(', ');
}

export function getOptionLabel(
  options: readonly FilterOption[],
  value: string | null | undefined,
): string | undefined {
  return options.find((option) => option.value === value)?.label;
}

/** In the order of the table, whatever the order of choosing. */
export function getPropertySubTypeLabel(values: Choices): string {
  if (!hasChoice(values)) return 'All properties';
  return PROPERTY_TYPE_LABELS.filter(({ value }) => values.includes(value))
    .map(({ label }) => label)
    .join(', ');
}

export function getTenureTypeLabel(values: Choices): string {
  return hasChoice(values) ? joinLabels(values, TENURE_LABELS) : 'Show all';
}

export function getSmartTagsTypeLabel(
  keys: Choices,
  options: readonly { key?: string; label?: string }[] | undefined,
): string {
  if (!options?.length) return '';
  if (!hasChoice(keys)) return 'Show all';
  return joinLabels(keys, new Map(options.map(({ key, label }) => [key, label])));
}

export const THIS_AREA_ONLY = 'This area only';

/** A link may hold a radius that no row offers. */
export function getRadiusLabel(radius: string | null | undefined): string {
  const miles = Number(radius);
  if (!(miles > 0)) return THIS_AREA_ONLY;
  return getOptionLabel(RADIUS, String(miles)) ?? `Within ${miles} miles`;
}

/** In seconds, which a link may choose freely too. */
export function getDurationLabel(duration: string): string {
  return getOptionLabel(DURATION, duration) ?? `${Math.round(Number(duration) / 60)} minutes`;
}

/** "30 minutes by driving"; empty until both are chosen. */
export function getTravelLabel(
  duration: string | null | undefined,
  transportType: string | null | undefined,
): string {
  const time = duration && Number(duration) > 0 && getDurationLabel(duration);
  const transport = transportType && getOptionLabel(TRANSPORT_TYPE, transportType);
  return time && transport ? `${time} by ${transport.toLowerCase()}` : '';
}

/** The server's descriptions say "Semi_detached". */
export function formatPropertyType(text: string): string {
  return text.replace(/\b([A-Z][a-z]+)_([a-z]+)\b/g, '$1-$2');
}
