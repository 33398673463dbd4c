// A code generator plugin: the members of each union, which the client's cache needs to match type conditions.
import { isAbstractType } from 'graphql';

export function plugin(schema) {
  const entries = Object.values(schema.getTypeMap())
    .filter(isAbstractType)
    .map(
      (type) =>
        `  ${type.name}: [${schema
          .getPossibleTypes(type)
          .map(({ name }) => `'${name}'`)
          .join(', ')}],`,
    );
  return ['export const POSSIBLE_TYPES = {', ...entries, '};\n'].join('\n');
}
