import { getNullableType, isListType, Kind, parse, type GraphQLSchema } from 'graphql';

/**
 * An operation that has gone through and done nothing: each of its fields answers false, an empty
 * list or null.
 */
export function emptyAnswer(schema: GraphQLSchema, query: string) {
  const operation = parse(query).definitions.find((node) => node.kind === Kind.OPERATION_DEFINITION);
  const fields = (operation && schema.getRootType(operation.operation))?.getFields() ?? {};

  const entries = (operation?.selectionSet.selections ?? []).flatMap((selection) => {
    if (selection.kind !== Kind.FIELD) return [];
    const type = getNullableType(fields[selection.name.value]?.type);
    const nothing = isListType(type) ? [] : String(type) === 'Boolean' ? false : null;
    return [[(selection.alias ?? selection.name).value, nothing]];
  });
  return { data: Object.fromEntries(entries) };
}
