import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { DefinitionNode, DocumentNode } from 'graphql';
import { Kind, parse } from 'graphql';

/**
 * A document that is parsed when first used: its own definition, followed by those of the fragments
 * that it spreads. Fragments are shared between documents, so each is parsed and sent only once.
 */
export function lazyDocument<Result, Variables>(
  source: string,
  ...fragments: DocumentNode[]
): TypedDocumentNode<Result, Variables> {
  let definitions: DefinitionNode[] | undefined;
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      definitions ??= [
        ...parse(source, { noLocation: true }).definitions,
        ...new Set(fragments.flatMap((fragment) => fragment.definitions)),
      ];
      return definitions;
    },
  };
}
