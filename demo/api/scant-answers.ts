import {
  defaultFieldResolver,
  getNamedType,
  getNullableType,
  isLeafType,
  isListType,
  isNonNullType,
  isObjectType,
  type GraphQLField,
  type GraphQLSchema,
} from 'graphql';

import type { SessionContext } from './context';

type Field = GraphQLField<unknown, SessionContext>;

function makeScant(field: Field): void {
  const { resolve = defaultFieldResolver, type } = field;
  const isValue = isLeafType(getNamedType(type));
  const isRequired = isNonNullType(type);
  if (isRequired && !(isValue && isListType(getNullableType(type)))) return;

  field.resolve = (parent, args, context, info) => {
    const isLeftOut = context.scantness === 'bare' || (context.scantness === 'sparse' && isValue);
    if (!isLeftOut) return resolve(parent, args, context, info);
    return isRequired ? [] : null;
  };
}

/**
 * Lets a schema answer as little as it promises: records whose nullable values are null when answers
 * are `sparse`, and whose nullable records and lists are missing too when they are `bare`. What was
 * asked for itself is always there.
 */
export function allowScantAnswers(schema: GraphQLSchema): GraphQLSchema {
  const roots = [schema.getQueryType(), schema.getMutationType()];
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith('__') || roots.includes(type)) continue;
    Object.values(type.getFields()).forEach(makeScant);
  }
  return schema;
}
