import { capitalise } from '@/utils/text';

// Latin letters with their accents, which is all that the names of events and fields hold.
const LOWER = 'a-zß-öø-ÿ';
const UPPER = 'A-ZÀ-ÖØ-Þ';
const BEFORE_CAPITAL = new RegExp(`([${LOWER}\\d])([${UPPER}])`, 'g');
const AFTER_ACRONYM = new RegExp(`([${UPPER}])([${UPPER}][${LOWER}])`, 'g');
const WORD = new RegExp(`[${LOWER}${UPPER}Ā-ž\\d]+`, 'g');

function lowerCaseWords(text: string): string[] {
  return (
    text.replace(BEFORE_CAPITAL, '$1 $2').replace(AFTER_ACRONYM, '$1 $2').toLowerCase().match(WORD) ?? []
  );
}

export function snakeCase(text: string): string {
  return lowerCaseWords(text).join('_');
}

export function camelCase(text: string): string {
  const [first = '', ...rest] = lowerCaseWords(text);
  const capitalised = rest.map((word) => (/^\d/.test(word) ? `_${word}` : capitalise(word)));
  return first + capitalised.join('');
}

/** Of two keys that become the same, the later one wins. */
export function camelCaseToSnakeCase(record: object): Record<string, unknown> {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [snakeCase(key), value]));
}
