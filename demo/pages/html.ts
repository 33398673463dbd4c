/** Markup that is safe to send as it stands. */
export interface Html {
  readonly markup: string;
}

type Part = Html | string | number | false | null | undefined | readonly Part[];

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

function toMarkup(part: Part): string {
  if (part === false || part == null) return '';
  if (typeof part !== 'object') return escapeHtml(String(part));
  return 'markup' in part ? part.markup : part.map(toMarkup).join('');
}

/** A template whose values are escaped, unless they are markup themselves. Lists are joined. */
export function html(template: TemplateStringsArray, ...parts: Part[]): Html {
  return { markup: template.reduce((done, text, index) => done + toMarkup(parts[index - 1]) + text) };
}
