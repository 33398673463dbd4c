import { Fragment, type ReactNode } from 'react';

type MarkType = 'bold' | 'italic' | 'underline' | 'code';

type NodeType =
  | 'paragraph'
  | `heading-${1 | 2 | 3 | 4 | 5 | 6}`
  | 'unordered-list'
  | 'ordered-list'
  | 'list-item'
  | 'blockquote'
  | 'hr'
  | 'table'
  | 'table-row'
  | 'table-header-cell'
  | 'table-cell'
  | 'hyperlink'
  | 'embedded-entry-block'
  | 'embedded-asset-block';

/** A node of the content service's rich text. Its kinds are open, because the service adds new ones. */
export type RichTextNode = {
  nodeType: string;
  data?: { uri?: string; target?: unknown };
  content?: readonly RichTextNode[];
  /** A node of the kind "text" has these two in place of content. */
  value?: string;
  marks?: readonly { type: string }[];
};

export type RichTextOptions = {
  renderMark: Partial<Record<MarkType, (text: ReactNode) => ReactNode>>;
  renderNode: Partial<Record<NodeType, (node: RichTextNode, children: ReactNode[]) => ReactNode>>;
};

/** Draws a document by a table of rules. Of a node or mark without a rule, what it holds is still drawn. */
export function renderRichText(node: RichTextNode, options: RichTextOptions): ReactNode {
  if (node.nodeType === 'text') {
    return (node.marks ?? []).reduce<ReactNode>(
      (text, { type }) => options.renderMark[type as MarkType]?.(text) ?? text,
      node.value,
    );
  }

  const children = (node.content ?? []).map((child, index) => (
    <Fragment key={index}>{renderRichText(child, options)}</Fragment>
  ));
  const render = options.renderNode[node.nodeType as NodeType];
  return render ? render(node, children) : children;
}
