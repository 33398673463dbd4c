// A code generator plugin: each enumeration of the schema as a constant table and a type of the same name.
import { isEnumType, isIntrospectionType } from 'graphql';

import { pascalCase } from './pascal-case.mjs';

function table(type) {
  const members = type.getValues().map(({ name }) => {
    const key = pascalCase(name);
    return `  ${/^\d/.test(key) ? `'${key}'` : key}: '${name}',`;
  });
  return [
    `export const ${type.name} = {`,
    ...members,
    '} as const;',
    `export type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];\n`,
  ].join('\n');
}

export function plugin(schema, _documents, { only, except = [] }) {
  return Object.values(schema.getTypeMap())
    .filter((type) => isEnumType(type) && !isIntrospectionType(type))
    .filter(({ name }) => (only ? only.includes(name) : !except.includes(name)))
    .map(table)
    .join('\n');
}
