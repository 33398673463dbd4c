/*
 * Checks unknown JSON for rich text and flattens its tree into plain strings. The guards look at
 * the top level only.
 */
import { isRecord } from '@/utils/json';

type RichTextNode = { nodeType: string; value?: unknown; content?: unknown };

const isRichText = (value: unknown): value is RichTextNode =>
  isRecord(value) && typeof value.nodeType === 'string';

export const isRichTextArray = (value: unknown): value is RichTextNode[] =>
  Array.isArray(value) && value.every(isRichText);

/** Every text of the tree, in reading order. */
export function extractTextFromRichText(input: RichTextNode | RichTextNode[] | null | undefined): string[] {
  if (!input) return [];
  if (Array.isArray(input)) return input.flatMap(extractTextFromRichText);

  const { value, content } = input;
  const own = typeof value === 'string' && value ? [value] : [];
  // `content` may be one node, a list or absent: `[undefined].flat()` is `[undefined]`, which the
  // filter empties, and that ends the recursion.
  return [...own, ...extractTextFromRichText([content].flat().filter(isRichText))];
}
