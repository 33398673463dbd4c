/*
 * Starts the HTTP server and decides who answers each request. `respond` tries the routes first,
 * then refuses what the app cannot answer, and leaves the rest to the bundler or the built files.
 * Whatever it throws ends in `respondWithFailure`, so code below can refuse a request by throwing.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { proxyRequest, proxyUpgrade } from './bundler-proxy';
import { HttpError, json, send } from './reply';
import { findRoute, type Route } from './route';
import { sandboxOf } from './sandbox';
import { serveApp } from './static-files';
import { DroppedConnection } from './switches';

interface ServerOptions {
  routes: readonly Route[];
  host: string;
  port: number;
  appDirectory: string;
  /** A development bundler that serves the app instead; `live` lets its reload sockets through. */
  bundler?: { url: URL; live: boolean };
}

export interface RunningServer {
  port: number;
  close(): Promise<void>;
}

/** Below these the app has no pages: a miss is a 404, never the app's index. */
const RESERVED = /^\/(api|demo|geocode|graphql|images|tiles)(\/|$)/;

function urlOf({ headers, url = '' }: IncomingMessage): URL {
  const protocol = headers['x-forwarded-proto'] === 'https' ? 'https' : 'http';
  // Joined as text, because resolving a path such as "//" against a base would take what follows
  // for a host.
  const address = `${protocol}://${headers.host}${url}`;
  if (!url.startsWith('/') || !URL.canParse(address)) throw new HttpError(400, 'The address is malformed.');
  return new URL(address);
}

async function respond(options: ServerOptions, request: IncomingMessage, response: ServerResponse) {
  const url = urlOf(request);
  // HEAD finds the same routes as GET; Node leaves out the body when it writes the answer.
  const method = request.method === 'HEAD' ? 'GET' : (request.method ?? '');
  const found = findRoute(options.routes, method, url.pathname);
  if (found) {
    // The sandbox is looked up only for a matching route, so loading the app's files does not
    // count as using one.
    const exchange = { request, url, params: found.params, origin: url.origin, sandbox: sandboxOf(request) };
    send(request, response, await found.route.answer(exchange));
  } else if (method !== 'GET' || RESERVED.test(url.pathname)) {
    throw new HttpError(404, `Nothing answers ${method} at this address.`);
  } else if (options.bundler) {
    proxyRequest(options.bundler.url, request, response);
  } else {
    send(request, response, await serveApp(request, options.appDirectory, url.pathname));
  }
}

function respondWithFailure(request: IncomingMessage, response: ServerResponse, error: unknown) {
  // Once headers are out, no other status can be sent, so cutting the connection is the only
  // signal left.
  if (error instanceof DroppedConnection || request.socket.destroyed || response.headersSent) {
    response.destroy();
  } else if (error instanceof HttpError) {
    send(request, response, json({ error: error.message }, error.status));
  } else {
    console.error(error);
    send(request, response, json({ error: 'The demo server failed: see its output.' }, 500));
  }
}

export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const server = createServer((request, response) => {
    respond(options, request, response).catch((error) => respondWithFailure(request, response, error));
  });
  server.on('upgrade', (request, socket, head) => {
    if (options.bundler?.live) proxyUpgrade(options.bundler.url, request, socket, head);
    else socket.destroy();
  });
  // Rejects if listening fails, for example because the port is taken.
  await once(server.listen(options.port, options.host), 'listening');

  // The port is read back from the socket, since `options.port` may be 0.
  return {
    port: (server.address() as AddressInfo).port,
    async close() {
      server.close();
      // `close` alone waits for open connections to end, which could hold up the caller.
      server.closeAllConnections();
      await once(server, 'close');
    },
  };
}
