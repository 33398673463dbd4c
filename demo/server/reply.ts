/*
 * Defines the plain `Reply` value that answers are made of, and turns it into an HTTP response.
 * `send` is the one place here that writes: it adds default headers, which a reply's own headers
 * override, and decides on compression.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { gzipSync } from 'node:zlib';

export interface Reply {
  status: number;
  headers?: Record<string, string>;
  body?: string | Buffer;
  /** The body already compressed, where it is sent often enough to keep. */
  gzipped?: Buffer;
}

/** Thrown anywhere below a route to answer with a status and one plain sentence. */
export class HttpError extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

export const CACHE_FOR_GOOD = 'public, max-age=31536000, immutable';
export const NO_CONTENT: Reply = { status: 204 };

const COMPRESSIBLE = /text\/|json|svg|font\/[ot]tf/;
const MIN_COMPRESSED_BYTES = 1024;

export function json(value: unknown, status = 200): Reply {
  return {
    status,
    headers: { 'content-type': 'application/json; charset=utf-8' },
    body: JSON.stringify(value),
  };
}

export function isCompressible(contentType: string): boolean {
  return COMPRESSIBLE.test(contentType);
}

export function send(request: IncomingMessage, response: ServerResponse, reply: Reply): void {
  const headers: Record<string, string> = {
    'cache-control': 'no-store',
    'x-content-type-options': 'nosniff',
    ...reply.headers,
  };
  let body = reply.body;
  if (body && body.length >= MIN_COMPRESSED_BYTES && isCompressible(headers['content-type'] ?? '')) {
    // Set even when this caller gets the plain body, so that a cache keeps both forms apart.
    headers.vary = 'accept-encoding';
    if (/\bgzip\b/.test(String(request.headers['accept-encoding']))) {
      // Without a stored copy the body is compressed for each request, so the fastest level is
      // used.
      body = reply.gzipped ?? gzipSync(body, { level: 1 });
      headers['content-encoding'] = 'gzip';
    }
  }
  // Counted after compression and in bytes, since a string's length counts characters: "é" is one
  // character but two bytes.
  if (body) headers['content-length'] = String(Buffer.byteLength(body));
  response.writeHead(reply.status, headers).end(body);
}
