import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

import { CACHE_FOR_GOOD, HttpError, isCompressible, type Reply } from './reply';

const CONTENT_TYPES: Partial<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};

/** The bundler puts a digest of the content into the names of files that never change. */
const FINGERPRINT = /[.-][0-9a-f]{32}[.@]/;

const loaded = new Map<string, Reply>();

function decode(pathname: string): string {
  try {
    return decodeURIComponent(pathname);
  } catch {
    throw new HttpError(400, 'The path is not validly percent-encoded.');
  }
}

async function load(file: string, etag: string): Promise<Reply> {
  const body = await readFile(file);
  const type = CONTENT_TYPES[path.extname(file)] ?? 'application/octet-stream';
  const caching = FINGERPRINT.test(path.basename(file)) ? CACHE_FOR_GOOD : 'no-cache';
  return {
    status: 200,
    headers: { 'content-type': type, 'cache-control': caching, etag },
    body,
    gzipped: isCompressible(type) ? gzipSync(body) : undefined,
  };
}

/** The file at `pathname` below `directory`, or null. Nothing outside the directory can be reached. */
export async function serveFile(
  request: IncomingMessage,
  directory: string,
  pathname: string,
): Promise<Reply | null> {
  const segments = decode(pathname).split('/');
  if (segments.some((segment) => segment.startsWith('.') || /[\\\0]/.test(segment))) {
    throw new HttpError(400, 'The path must not name a hidden file or leave its folder.');
  }
  const file = path.join(directory, ...segments);
  const stats = await stat(file).catch(() => null);
  if (!stats?.isFile()) return null;

  const etag = `W/"${stats.size}-${stats.mtimeMs}"`;
  const known = loaded.get(file);
  const reply = known?.headers?.etag === etag ? known : await load(file, etag);
  loaded.set(file, reply);
  return request.headers['if-none-match'] === etag ? { status: 304, headers: reply.headers } : reply;
}

/** The browser build: its files, and its page for every address that names no file. */
export async function serveApp(
  request: IncomingMessage,
  directory: string,
  pathname: string,
): Promise<Reply> {
  // A place's name may hold dots or anything else ("/for-sale/property/St.-Albans/"), but ends in a slash.
  if (!pathname.endsWith('/')) {
    const file = await serveFile(request, directory, pathname);
    if (file) return file;
    if (CONTENT_TYPES[path.posix.extname(pathname)]) throw new HttpError(404, 'There is no such file.');
  }
  const page = await serveFile(request, directory, 'index.html');
  if (!page) throw new HttpError(503, 'The browser app has not been built yet: run `npm start`.');
  return page;
}
