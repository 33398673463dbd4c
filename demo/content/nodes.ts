import type { RichTextNode } from '@/services/content';

type Inline = string | RichTextNode;

export type Page = { slug: string; title: string; description: string; body: RichTextNode };

function text(value: string, ...marks: string[]): RichTextNode {
  return { nodeType: 'text', value, marks: marks.map((type) => ({ type })), data: {} };
}

export function node(
  nodeType: string,
  content: Inline[] = [],
  data: RichTextNode['data'] = {},
): RichTextNode {
  return { nodeType, data, content: content.map((part) => (typeof part === 'string' ? text(part) : part)) };
}

export const bold = (value: string) => text(value, 'bold');
export const italic = (value: string) => text(value, 'italic');
export const underline = (value: string) => text(value, 'underline');
export const code = (value: string) => text(value, 'code');
export const link = (label: string, uri: string) => node('hyperlink', [label], { uri });

export const paragraph = (...parts: Inline[]) => node('paragraph', parts);
export const heading = (level: number, ...parts: Inline[]) => node(`heading-${level}`, parts);
export const quote = (words: string) => node('blockquote', [paragraph(words)]);
export const rule = node('hr');

/** A text stands for one paragraph. */
const blockOf = (content: Inline) => (typeof content === 'string' ? paragraph(content) : content);

export const item = (...blocks: RichTextNode[]) => node('list-item', blocks);

const itemOf = (entry: Inline) => (typeof entry === 'string' ? item(paragraph(entry)) : entry);

export const bullets = (...entries: Inline[]) => node('unordered-list', entries.map(itemOf));
export const steps = (...entries: Inline[]) => node('ordered-list', entries.map(itemOf));

export function table(header: Inline[], ...rows: Inline[][]): RichTextNode {
  const row = (cells: Inline[], kind: string) =>
    node(
      'table-row',
      cells.map((cell) => node(kind, [blockOf(cell)])),
    );
  return node('table', [row(header, 'table-header-cell'), ...rows.map((cells) => row(cells, 'table-cell'))]);
}

export function embedded(linkType: 'Entry' | 'Asset', id: string, caption: string): RichTextNode {
  const target = { sys: { type: 'Link', linkType, id } };
  return node(`embedded-${linkType.toLowerCase()}-block`, [caption], { target });
}

export const SAMPLE_NOTE = paragraph(
  italic('This is sample text written for the Quarvo demo. It is not a legal document and binds nobody.'),
);
