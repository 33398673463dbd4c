import { createYoga, type YogaServerInstance } from 'graphql-yoga';

import { HttpError, json, obeyOperationSwitch, readJson, type Route } from '../server';
import type { SessionContext } from './context';
import { emptyAnswer } from './empty-answer';
import { createDemoSchema } from './schema';
import { createSession, endSession, findAccountById, readSession } from './sessions';

const JSON_TYPE = { 'content-type': 'application/json; charset=utf-8' };
const NAMED_OPERATION = /\b(?:query|mutation)\s+(\w+)/;

/** What still works for the unlucky user, or there would be no way in or out of that account. */
const ABOUT_THE_SESSION = /^fetchUser|sign(in|out)|^register|passcode|^getAuthConfig/i;

let schema: ReturnType<typeof createDemoSchema> | undefined;
let yoga: YogaServerInstance<SessionContext, object> | undefined;

function operationNameOf({ operationName, query }: Record<string, unknown>): string {
  return typeof operationName === 'string' ? operationName : (NAMED_OPERATION.exec(String(query))?.[1] ?? '');
}

export const graphqlRoute: Route = {
  method: 'POST',
  path: '/graphql',
  async answer({ request, url, origin, sandbox }) {
    const body = await readJson(request);
    const operation = operationNameOf(body);
    schema ??= createDemoSchema();
    const fault = await obeyOperationSwitch(sandbox, operation);
    if (fault === 'empty') return json(emptyAnswer(schema, String(body.query)));

    const session = readSession(request.headers);
    const account = (session && findAccountById(sandbox, session.userId)) ?? null;
    if (account?.isUnlucky && !ABOUT_THE_SESSION.test(operation)) {
      throw new HttpError(500, 'Internal server error.');
    }

    const headers: Record<string, string> = { ...JSON_TYPE };
    const context: SessionContext = {
      origin,
      sandbox,
      account,
      scantness: fault === 'sparse' || fault === 'bare' ? fault : undefined,
      signIn({ userId }) {
        headers['x-quarvo-session'] = JSON.stringify(createSession(userId));
      },
      signOut() {
        if (session) endSession(session.id);
      },
    };
    yoga ??= createYoga<SessionContext>({ schema, cors: false });
    const answer = await yoga.fetch(
      url,
      { method: 'POST', headers: JSON_TYPE, body: JSON.stringify(body) },
      context,
    );
    return { status: answer.status, headers, body: await answer.text() };
  },
};
