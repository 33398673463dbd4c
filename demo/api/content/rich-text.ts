const node = (nodeType: string, content: object[]) => ({ nodeType, data: {}, content });

export const paragraph = (value: string) =>
  node('paragraph', [{ nodeType: 'text', value, marks: [], data: {} }]);

/** A pair stands for an entry with a nested list. */
export function bulletList(entries: (string | [heading: string, below: string[]])[]): object {
  const items = entries.map((entry) =>
    node(
      'list-item',
      typeof entry === 'string' ? [paragraph(entry)] : [paragraph(entry[0]), bulletList(entry[1])],
    ),
  );
  return node('unordered-list', items);
}

export const richText = (...blocks: object[]) => node('document', blocks);
