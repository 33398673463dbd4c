import type { RichTextNode } from '@/services/content';

import { escapeHtml, type WebPage } from '../pages';
import type { Page } from './nodes';

const TAGS: Partial<Record<string, string>> = {
  document: 'article',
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

function wrap(kind: string, html: string): string {
  const tag = kind.startsWith('heading-') ? `h${kind.at(-1)}` : (TAGS[kind] ?? 'p');
  return `<${tag}>${html}</${tag}>`;
}

function toHtml({ nodeType, value, marks = [], content = [], data }: RichTextNode): string {
  if (nodeType === 'text') return marks.reduce((html, { type }) => wrap(type, html), escapeHtml(value ?? ''));
  if (nodeType === 'hr') return '<hr>';

  const inner = content.map(toHtml).join('');
  return nodeType === 'hyperlink'
    ? `<a href="${escapeHtml(data?.uri ?? '')}">${inner}</a>`
    : wrap(nodeType, inner);
}

/** A page as the product's web site would show it. */
export const webPage = ({ title, body }: Page): WebPage => ({ title, body: { markup: toHtml(body) } });
