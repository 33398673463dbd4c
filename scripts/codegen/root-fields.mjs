// A code generator plugin: the names of the root fields that the app asks for, for tables that have to name each of them.
export function plugin(_schema, documents) {
  const fields = documents
    .flatMap(({ document }) => document.definitions)
    .filter(({ operation }) => operation === 'query')
    .flatMap(({ selectionSet }) => selectionSet.selections);
  const names = new Set(fields.map(({ name }) => `'${name.value}'`));
  return `export type RootField = ${[...names].sort().join(' | ')};\n`;
}
