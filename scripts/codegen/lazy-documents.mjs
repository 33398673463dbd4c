// A code generator plugin: each operation and fragment once, as compact text that is parsed on first use.
// The usual plugin writes out syntax trees and repeats every fragment in each document that spreads it,
// all of which the app would have to load and build at start.
import { Kind, print, stripIgnoredCharacters, visit } from 'graphql';

import { pascalCase } from './pascal-case.mjs';

function spreadsOf(definition) {
  const names = new Set();
  visit(definition, { FragmentSpread: ({ name }) => void names.add(name.value) });
  return [...names];
}

function constantAndTypes({ kind, name, operation }) {
  const base = pascalCase(name.value);
  if (kind === Kind.FRAGMENT_DEFINITION) return [name.value, `Types.${base}Fragment, unknown`];
  const result = `Types.${base}${pascalCase(operation)}`;
  return [`${base}Document`, `${result}, ${result}Variables`];
}

export function plugin(_schema, documents) {
  const definitions = documents.flatMap(({ document }) => document.definitions);
  const fragments = new Map(
    definitions
      .filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION)
      .map((node) => [node.name.value, node]),
  );
  const statements = new Map();

  // A fragment's constant has to stand before the documents that spread it.
  function declare(definition) {
    if (statements.has(definition)) return;
    const spreads = spreadsOf(definition);
    spreads.forEach((name) => declare(fragments.get(name)));

    const [constant, types] = constantAndTypes(definition);
    const source = JSON.stringify(stripIgnoredCharacters(print(definition)));
    const args = [source, ...spreads].join(', ');
    statements.set(definition, `export const ${constant} = lazyDocument<${types}>(${args});`);
  }
  definitions.forEach(declare);

  return [
    "import { lazyDocument } from './lazy-document';",
    "import type * as Types from './operations.generated';\n",
    ...statements.values(),
    '',
  ].join('\n');
}
