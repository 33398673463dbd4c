import { OMITTED_FALSE_VALUE_FIELDS } from '@/config';
import { isRecord } from '@/utils/json';

import { toSnakeCase } from './name-case';

type Field = [name: string, value: unknown];

const QUERY_KEYS: Record<string, string> = { page: 'pn', sortOrder: 'results_sort' };

/** "0" means no bound everywhere else, but Studio here. */
const BEDROOM_FIELDS = ['bedsMin', 'bedsMax'];

function flatten(record: Record<string, unknown>, prefix = ''): Field[] {
  return Object.entries(record).flatMap(([name, value]): Field[] => {
    if (name === '__typename') return [];
    return isRecord(value) ? flatten(value, `${prefix}${name}.`) : [[prefix + name, value]];
  });
}

function isWritten([name, value]: Field): boolean {
  if (Array.isArray(value)) return value.some((entry) => entry !== '');
  const text = String(value ?? '');
  if (text === '0') return BEDROOM_FIELDS.includes(name);
  if (text === 'false') return !OMITTED_FALSE_VALUE_FIELDS.includes(name);
  return text !== '';
}

/** Half an emoji, left by a length limit, would make `encodeURIComponent` throw. */
function encode(text: string): string {
  return encodeURIComponent(
    text.replace(/[\uD800-\uDBFF][\uDC00-\uDFFF]|[\uD800-\uDFFF]/g, (found) =>
      found.length === 2 ? found : '\uFFFD',
    ),
  );
}

function toPairs([name, value]: Field): string[] {
  const key = encode(QUERY_KEYS[name] ?? toSnakeCase(name));
  const entries: unknown[] = Array.isArray(value) ? value : [value];
  return entries.map((entry) => `${key}=${encode(String(entry))}`);
}

/** Fields are ordered by their own names, before renaming: "pn" stands where `page` sorts. */
export function toQueryStringNormalised(fields: Record<string, unknown>): string {
  return flatten(fields)
    .filter(isWritten)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .flatMap(toPairs)
    .join('&');
}
