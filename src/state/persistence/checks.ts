import type { FilterEntry, FilterValue } from '@/state/search-filters';
import { isRecord } from '@/utils/json';

/** Whether a stored value has the shape that the app counts on. */
export type Check = (value: unknown) => boolean;

export const isText: Check = (value) => typeof value === 'string';
export const isNumber: Check = (value) => typeof value === 'number';
export const isBoolean: Check = (value) => typeof value === 'boolean';

/** The value is a member of a constant table. */
export function memberOf(table: Record<string, unknown>): Check {
  return (value) => Object.values(table).includes(value);
}

export function allOf(...checks: Check[]): Check {
  return (value) => checks.every((check) => check(value));
}

/** Also lets null and a missing value pass. */
export function optional(check: Check): Check {
  return (value) => value === null || value === undefined || check(value);
}

export function listOf(check: Check): Check {
  return (value) => Array.isArray(value) && value.every(check);
}

/** Checks the named fields and ignores any others. */
export function recordOf(fields: Record<string, Check>): Check {
  return (value) => isRecord(value) && Object.entries(fields).every(([name, check]) => check(value[name]));
}

export function sameKindAs(example: FilterValue): Check {
  if (Array.isArray(example)) return listOf(isText);
  return typeof example === 'boolean' ? isBoolean : isText;
}

/** Every one of these entries is there, holds its kind of value and has options where it needs them. */
export function filterEntriesLike(initialEntries: Record<string, FilterEntry>): Check {
  const isOptionList = listOf(recordOf({ label: isText, value: isText }));
  const checks = Object.entries(initialEntries).map(([key, { selectedValue, options }]) => [
    key,
    recordOf({ selectedValue: sameKindAs(selectedValue), ...(options && { options: isOptionList }) }),
  ]);
  return recordOf(Object.fromEntries(checks));
}
