/*
 * Gives tests a client that remembers who it is. `request` and `send` share one set of headers, so
 * the sandbox cookie goes with each call, and a session received through `send` signs in the calls
 * after it.
 */
import { randomUUID } from 'node:crypto';
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { print, type GraphQLFormattedError } from 'graphql';

import { SIGN_IN_WITH_PASSWORD_MUTATION } from '@/graphql';

import { DEMO_PASSWORD } from '../world/accounts';

/** Talks to a running demo over HTTP as the app does, in a sandbox of its own unless one is named. */
export function createVisitor(origin: string, sandbox: string = randomUUID()) {
  const headers: Record<string, string> = { cookie: `demo-sandbox=${sandbox}` };

  function request(method: string, path: string, body?: object, signal?: AbortSignal) {
    return fetch(origin + path, { method, headers, body: body && JSON.stringify(body), signal });
  }

  async function send<Result, Variables>(
    document: TypedDocumentNode<Result, Variables>,
    variables?: Variables,
  ) {
    const response = await request('POST', '/graphql', { query: print(document), variables });
    const session = response.headers.get('x-quarvo-session');
    // The session header holds JSON; its token replaces that of an earlier sign-in.
    if (session) headers.authorization = `Bearer ${JSON.parse(session).quarvoat}`;
    // GraphQL errors are returned, not thrown, so a test has to look at `errors` itself.
    return (await response.json()) as { data?: Result; errors?: GraphQLFormattedError[] };
  }

  const signIn = (name: string, password = DEMO_PASSWORD) =>
    send(SIGN_IN_WITH_PASSWORD_MUTATION, { input: { email: `${name}@example.com`, password } });

  return { request, send, signIn };
}
