/** Raises the first letter, and leaves the others as they are. */
export const capitalise = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Keeps a short name or a date from being broken between two lines. */
export const keepTogether = (text: string): string => text.replaceAll(' ', '\u00a0');

/** Cuts a text round the first place where `part` stands, in whatever case. Without one, all of it comes before. */
export function splitAround(text: string, part: string): [before: string, part: string, after: string] {
  const start = text.toLowerCase().indexOf(part.toLowerCase());
  if (start < 0) return [text, '', ''];
  const end = start + part.length;
  return [text.slice(0, start), text.slice(start, end), text.slice(end)];
}

/** Punctuation goes, but not from within a figure or a word: "£6,500" must not read "6 500", nor "we're" "we re". */
const WORD = /£?[\p{L}\d]+(?:(?:['’]|(?<=\d)[.,](?=\d))[\p{L}\d]+)*%?/gu;

/** "Semi detached" of "semi_detached" or "semiDetached". */
export function toSentenceCase(text: string): string {
  const words = text.replace(/([\p{Ll}\d])(\p{Lu})/gu, '$1 $2').match(WORD) ?? [];
  return capitalise(words.join(' ').toLowerCase());
}
