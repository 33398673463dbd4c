import type { Section } from '../../world/listings';
import { apiError } from '../context';

export interface SearchPath {
  section: Section;
  /** The place as the path names it, decoded; it may be anything that somebody typed. */
  place: string;
  query: URLSearchParams;
}

const PATH = /^\/(for-sale|to-rent|new-homes)\/(property|houses|flats|bungalows)\/(.*?)\/?$/s;

/** Links from the website may name a kind of home where the app says "property". */
const SUB_TYPES: Partial<Record<string, string[]>> = {
  houses: ['detached', 'semi_detached', 'terraced'],
  flats: ['flats'],
  bungalows: ['bungalow'],
};

export function malformed(reason: string) {
  return apiError('BAD_USER_INPUT', `The search path is malformed: ${reason}`);
}

export function decode(what: string, text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw malformed(`${what} is not properly percent-encoded.`);
  }
}

export function parseSearchPath(path: string): SearchPath {
  const [pathname = '', ...rest] = path.split('?');
  const [, first, kind = '', place = ''] = PATH.exec(pathname) ?? [];
  if (!first) throw malformed('it must look like "/for-sale/property/oxford/?beds_min=2".');

  const query = new URLSearchParams(rest.join('?'));
  if (first === 'new-homes' && !query.has('new_homes')) query.set('new_homes', 'only');
  if (!query.has('property_sub_type'))
    SUB_TYPES[kind]?.forEach((type) => query.append('property_sub_type', type));

  return { section: first === 'to-rent' ? 'to-rent' : 'for-sale', place: decode('the place', place), query };
}

/** An empty value means no choice, like a missing one. */
export const readAll = (query: URLSearchParams, key: string) => query.getAll(key).filter(Boolean);

export function readNumber(query: URLSearchParams, key: string): number | undefined {
  const text = readAll(query, key).at(-1);
  if (text === undefined) return undefined;
  if (!/^\d{1,9}(\.\d+)?$/.test(text)) throw malformed(`"${key}" must be a number.`);
  return Number(text);
}

/** What the table holds for each of the key's values. */
export function readChoices<T>(query: URLSearchParams, key: string, table: Record<string, T>): T[] {
  return readAll(query, key).map((text) => {
    const entry = Object.entries(table).find(([name]) => name === text.toLowerCase());
    if (!entry) throw malformed(`"${key}" must be one of ${Object.keys(table).join(', ')}.`);
    return entry[1];
  });
}

export function readChoice<T>(query: URLSearchParams, key: string, table: Record<string, T>): T | undefined {
  return readChoices(query, key, table).at(-1);
}

export const readFlag = (query: URLSearchParams, key: string) =>
  readChoice(query, key, { true: true, false: false });
