import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { addTypenameToDocument } from '@apollo/client/utilities';
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import {
  buildSchema,
  executeSync,
  getNullableType,
  getOperationAST,
  isEnumType,
  isInputObjectType,
  isListType,
  isObjectType,
  isUnionType,
  typeFromAST,
  type DocumentNode,
  type GraphQLType,
} from 'graphql';

export const schema = buildSchema(readFileSync(join(__dirname, '../src/graphql/schema.graphql'), 'utf8'));

const SCALARS: Record<string, unknown> = { Float: 1.5, Boolean: false, JSON: {} };

/** A number of its own for each name, so that an exchange of two fields shows. */
const numberOf = (name: string) =>
  ([...name].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 997) + 2;

/** Always the same value: lists hold one item, unions and enumerations their first member. */
function sampleOf(wrapped: GraphQLType, name = ''): unknown {
  const type = getNullableType(wrapped);
  if (isListType(type)) return [sampleOf(type.ofType, name)];
  if (/Int$/.test(String(type))) return numberOf(name);
  if (isEnumType(type)) return type.getValues()[0]?.name;
  if (isUnionType(type)) return { __typename: type.getTypes()[0]?.name };
  if (isObjectType(type)) return {};
  if (isInputObjectType(type)) {
    return Object.fromEntries(
      Object.values(type.getFields()).map((field) => [field.name, sampleOf(field.type, field.name)]),
    );
  }
  return SCALARS[String(type)] ?? '1';
}

export function sampleVariables(document: DocumentNode): Record<string, unknown> {
  const definitions = getOperationAST(document)?.variableDefinitions ?? [];
  return Object.fromEntries(
    definitions.map(({ variable, type }) => [
      variable.name.value,
      sampleOf(typeFromAST(schema, type) as GraphQLType, variable.name.value),
    ]),
  );
}

/** In the place of a field: the answer then has null there, and names the field in its errors. */
export const DOWN = new Error('The service behind this field is down');

/**
 * What the server replies: what `given` holds, and sample values for the rest. A field can be given as a function of its
 * arguments.
 */
export function sampleReply<Result>(
  document: TypedDocumentNode<Result, never>,
  given: object = {},
  variables = sampleVariables(document),
): { data: Result; errors?: readonly object[] } {
  const { data, errors } = executeSync({
    schema,
    document: addTypenameToDocument(document),
    rootValue: given,
    variableValues: variables,
    fieldResolver(source, args, _context, { fieldName, returnType, parentType }) {
      if (fieldName in source) {
        const given = source[fieldName];
        return typeof given === 'function' ? given(args) : given;
      }
      // A test says so when a change is refused.
      const isVerdict = parentType.name === 'Mutation' || fieldName === 'success';
      if (isVerdict && String(getNullableType(returnType)) === 'Boolean') return true;
      // Were it another property than the one asked for, the cache would hand that one to every screen.
      return fieldName === 'property' && args.uprn ? { uprn: args.uprn } : sampleOf(returnType, fieldName);
    },
  });
  const mistake = errors?.find(({ originalError }) => originalError !== DOWN);
  if (mistake) throw mistake;
  // The executor's records have no prototype, unlike those that come over the wire.
  return JSON.parse(JSON.stringify({ data, errors }));
}

/** The data of a complete answer. */
export const sampleAnswer = <Result>(...question: Parameters<typeof sampleReply<Result>>): Result =>
  sampleReply(...question).data;
