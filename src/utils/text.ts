/** Raises the first letter, and leaves the others as they are. */
export const capitalise = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** Cuts a text round the first place where `part` stands, in whatever case. Without one, all of it comes before. */
export function splitAround(text: string, part: string): [before: string, part: string, after: string] {
  const start = text.toLowerCase().indexOf(part.toLowerCase());
  if (start < 0) return [text, '', ''];
  const end = start + part.length;
  return [text.slice(0, start), text.slice(start, end), text.slice(end)];
}
