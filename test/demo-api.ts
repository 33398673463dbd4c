import { addTypenameToDocument } from '@apollo/client/utilities';
import {
  defaultFieldResolver,
  execute,
  getOperationAST,
  isNonNullType,
  isObjectType,
  type DocumentNode,
} from 'graphql';

import * as documents from '@/graphql/documents.generated';

import { createDemoSchema } from '../demo/api/schema';
import { seedAccounts } from '../demo/world/accounts';
import { jsonResponse } from './fake-api';
import type { RenderOptions } from './render-screen';
import { DOWN } from './sample-answers';

type Asked = { operation: string; query: DocumentNode; variables: Record<string, unknown> };

const nameOf = (document: DocumentNode) => getOperationAST(document)?.name?.value ?? '';

/** What the demo server answers a user, for `renderScreen`. Fields, as "Type.field", can fail in all that it answers. */
export function demoApi(accountName: string) {
  const schema = createDemoSchema();
  const account = seedAccounts().find(({ email }) => email.startsWith(`${accountName}@`)) ?? null;
  const api = {
    failing: [] as readonly string[],
    /** These are null, as where there is none. */
    missing: [] as readonly string[],
    isReachable: true,
    asked: new Map<string, Asked>(),
    /** By operation, the fields that had a value and may be missing. */
    answered: new Map<string, Set<string>>(),
    answers: {} as NonNullable<RenderOptions['answers']>,
  };

  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith('__')) continue;
    for (const field of Object.values(type.getFields())) {
      if (isNonNullType(field.type)) continue;
      const name = `${type.name}.${field.name}`;
      const { resolve = defaultFieldResolver } = field;
      field.resolve = async (source, args, context, info) => {
        if (api.failing.includes(name)) throw DOWN;
        const value = api.missing.includes(name) ? null : await resolve(source, args, context, info);
        if (value != null) api.answered.get(info.operation.name?.value ?? '')?.add(name);
        return value;
      };
    }
  }

  for (const document of Object.values<DocumentNode>(documents)) {
    const operation = nameOf(document);
    if (!operation) continue;
    api.answered.set(operation, new Set());
    api.answers[operation] = async (variables) => {
      if (!api.isReachable) return new Promise<never>(() => {});
      api.asked.set(`${operation} ${JSON.stringify(variables)}`, { operation, query: document, variables });
      const contextValue = { origin: 'https://demo.test', sandbox: { name: 'test' }, account };
      const reply = await execute({
        schema,
        document: addTypenameToDocument(document),
        variableValues: variables,
        contextValue,
      });
      return jsonResponse(reply);
    };
  }
  return api;
}
