import { request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { pipeline, type Duplex } from 'node:stream';

import { json, send } from './reply';

/** A failed pipeline has already closed both its ends, and the browser will ask again. */
const ignore = () => {};

export function proxyRequest(bundler: URL, request: IncomingMessage, response: ServerResponse): void {
  // The Host header stays, so that the addresses which the bundler writes lead back through here.
  const { method, headers } = request;
  // The bundler takes a path that begins with "//" for a host, and fails on it.
  const path = request.url?.replace(/^\/+/, '/');
  const upstream = httpRequest(bundler, { method, headers, path, agent: false }, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    pipeline(answer, response, ignore);
  });
  upstream.on('error', () => {
    if (response.headersSent) response.destroy();
    else send(request, response, json({ error: `The bundler at ${bundler.origin} does not answer.` }, 502));
  });
  response.on('close', () => upstream.destroy());
  upstream.end();
}

export function proxyUpgrade(bundler: URL, request: IncomingMessage, socket: Duplex, head: Buffer): void {
  const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${String(value)}\r\n`);
  const upstream = connect(Number(bundler.port || 80), bundler.hostname);
  upstream.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
  upstream.write(head);
  pipeline(socket, upstream, socket, ignore);
}
