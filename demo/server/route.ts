import type { IncomingMessage } from 'node:http';

import type { Reply } from './reply';
import type { Sandbox } from './sandbox';

export interface Exchange {
  request: IncomingMessage;
  url: URL;
  /** The named groups of the route's pattern, still percent-encoded. */
  params: Partial<Record<string, string>>;
  /** The address under which the caller reached the server, for links in answers. */
  origin: string;
  sandbox: Sandbox;
}

export interface Route {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string | RegExp;
  answer(exchange: Exchange): Reply | Promise<Reply>;
}

export function findRoute(routes: readonly Route[], method: string, pathname: string) {
  for (const route of routes) {
    if (route.method !== method) continue;
    if (typeof route.path === 'string') {
      if (route.path === pathname) return { route, params: {} };
    } else {
      const match = route.path.exec(pathname);
      if (match) return { route, params: { ...match.groups } };
    }
  }
  return null;
}
