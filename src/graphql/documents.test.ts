import { getOperationAST, parse, print, validate, type DocumentNode } from 'graphql';

import { RECORD_KEYS } from '@/services/network';
import { isRecord } from '@/utils/json';
import { sampleAnswer, schema } from '@test/sample-answers';

import * as generated from './documents.generated';
import * as exported from './index';

const operations = Object.entries<DocumentNode>(generated).filter(([, document]) =>
  getOperationAST(document),
);

function recordsWithoutKey(value: unknown, path = ''): string[] {
  if (Array.isArray(value)) return value.flatMap((item) => recordsWithoutKey(item, path));
  if (!isRecord(value)) return [];
  const [key] = RECORD_KEYS[value.__typename as keyof typeof RECORD_KEYS] ?? [];
  const below = Object.entries(value).flatMap(([field, inner]) =>
    recordsWithoutKey(inner, `${path}.${field}`),
  );
  return key && !(key in value) ? [path, ...below] : below;
}

test.each(operations)('%s is valid as sent, asks for every key, and has a public name', (_name, document) => {
  expect(validate(schema, parse(print(document)))).toEqual([]);
  expect(recordsWithoutKey(sampleAnswer(document))).toEqual([]);
  expect(Object.values(exported).includes(document)).toBe(true);
});
