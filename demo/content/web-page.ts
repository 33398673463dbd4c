import type { RichTextNode } from '@/services/content';

import type { Page } from './nodes';

const TAGS: Partial<Record<string, string>> = {
  document: 'main',
  'unordered-list': 'ul',
  'ordered-list': 'ol',
  'list-item': 'li',
  blockquote: 'blockquote',
  table: 'table',
  'table-row': 'tr',
  'table-header-cell': 'th',
  'table-cell': 'td',
  bold: 'strong',
  italic: 'em',
  underline: 'u',
  code: 'code',
};

const STYLE = `
  :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif; }
  body { max-width: 720px; margin: 0 auto; padding: 24px; }
  h1, h2, h3 { line-height: 1.25; }
  a { color: inherit; }
  table { border-collapse: collapse; font-size: 14px; }
  th, td { padding: 0 8px; border: 1px solid #8886; text-align: left; vertical-align: top; }
  th { background: #8882; }
`;

const escape = (text = '') => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

function wrap(kind: string, html: string): string {
  const tag = kind.startsWith('heading-') ? `h${kind.at(-1)}` : (TAGS[kind] ?? 'p');
  return `<${tag}>${html}</${tag}>`;
}

function toHtml({ nodeType, value, marks = [], content = [], data }: RichTextNode): string {
  if (nodeType === 'text') return marks.reduce((html, { type }) => wrap(type, html), escape(value));
  if (nodeType === 'hr') return '<hr>';

  const inner = content.map(toHtml).join('');
  return nodeType === 'hyperlink' ? `<a href="${escape(data?.uri)}">${inner}</a>` : wrap(nodeType, inner);
}

/** A page as the product's web site would show it. */
export function webPage({ title, body }: Page): string {
  return `<!doctype html>
<html lang="en-GB">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)} | Quarvo demo</title>
<style>${STYLE}</style>
${toHtml(body)}
</html>`;
}
