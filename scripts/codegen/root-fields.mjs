// A code generator plugin: the names of the schema's root fields, for tables that have to name each of them.
export function plugin(schema) {
  const names = Object.keys(schema.getQueryType().getFields()).map((name) => `'${name}'`);
  return `export type RootField = ${names.join(' | ')};\n`;
}
