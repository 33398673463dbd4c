export type GridRow<Item> =
  | { type: 'full'; item: Item; originalIndex: number }
  | { type: 'columns'; items: Item[]; originalStartIndex: number };

/** A full-width item gets a row of its own, and so closes the row before it early. */
export function groupIntoRows<Item>(
  items: readonly Item[],
  columnCount: number,
  isFullWidth?: (item: Item) => boolean,
): GridRow<Item>[] {
  const rows: GridRow<Item>[] = [];

  items.forEach((item, index) => {
    const lastRow = rows.at(-1);
    if (isFullWidth?.(item)) rows.push({ type: 'full', item, originalIndex: index });
    else if (lastRow?.type === 'columns' && lastRow.items.length < columnCount) lastRow.items.push(item);
    else rows.push({ type: 'columns', items: [item], originalStartIndex: index });
  });

  return rows;
}

/** The items of a row, each with its position in the flat list. */
export function getRowItems<Item>(row: GridRow<Item>): { item: Item; index: number }[] {
  return row.type === 'full'
    ? [{ item: row.item, index: row.originalIndex }]
    : row.items.map((item, column) => ({ item, index: row.originalStartIndex + column }));
}
