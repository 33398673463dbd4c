// Built from texts so that the bundler does not expand the Unicode classes into long tables.
const CASE_CHANGE = new RegExp('([\\p{Ll}\\d](?=\\p{Lu})|\\p{Lu}(?=\\p{Lu}\\p{Ll}))', 'gu');
const SEPARATORS = new RegExp('[^\\p{L}\\d]+', 'u');

/** "sizeSqft" gives "size_sqft", "EV charger" gives "ev_charger". */
export function toSnakeCase(text: string): string {
  return text.replace(CASE_CHANGE, '$1 ').split(SEPARATORS).filter(Boolean).join('_').toLowerCase();
}
