import { logger } from '@/utils/logger';

export type RichTextNode = {
  nodeType: string;
  value?: string;
  marks?: readonly { type: string }[];
  content?: readonly RichTextNode[];
};

/** The text nodes of paragraphs, in reading order. Editors can add other kinds, which are left out. */
export function parseRichTextContent(nodes: readonly RichTextNode[] | null | undefined): RichTextNode[] {
  return (nodes ?? []).flatMap((node) => {
    if (node.nodeType === 'paragraph') return parseRichTextContent(node.content);
    if (node.nodeType === 'text') return [node];
    logger.warning('Unexpected Contentful content type', { content: node });
    return [];
  });
}

export function parseRichText(document: { content?: unknown } | null | undefined): RichTextNode[] {
  return Array.isArray(document?.content) ? parseRichTextContent(document.content) : [];
}
