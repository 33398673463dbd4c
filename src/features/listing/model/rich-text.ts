import type { RichTextNode } from '@/services/content';
import { logger } from '@/utils/logger';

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
