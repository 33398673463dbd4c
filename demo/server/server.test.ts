/*
 * Tests the server over real HTTP against a small app folder in a temporary directory. One server,
 * started without routes, is shared by all tests, so each answer comes from the static files or
 * from a refusal. A file placed just outside the app folder shows whether a path can escape it.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage, type OutgoingHttpHeaders } from 'node:http';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { text } from 'node:stream/consumers';

import { startServer, type RunningServer } from './start-server';

const SCRIPT = '/index-0123456789abcdef0123456789abcdef.js';
const root = mkdtempSync(path.join(tmpdir(), 'quarvo-'));
/**
 * Port 0 lets the system choose a free one; `server.port` tells which.
 */
const options = { routes: [], host: '127.0.0.1', port: 0, appDirectory: path.join(root, 'app') };

let server: RunningServer;

beforeAll(async () => {
  mkdirSync(options.appDirectory);
  writeFileSync(path.join(root, 'secret.txt'), 'secret');
  writeFileSync(path.join(options.appDirectory, '.env'), 'secret');
  writeFileSync(path.join(options.appDirectory, 'index.html'), 'the app');
  // 6000 bytes, well above the size from which replies are compressed.
  writeFileSync(path.join(options.appDirectory, SCRIPT), 'run();'.repeat(1000));
  server = await startServer(options);
});

afterAll(async () => {
  await server.close();
  rmSync(root, { recursive: true });
});

/** Not `fetch`, which would tidy the path before sending it. */
async function ask(rawPath: string, headers: OutgoingHttpHeaders = {}, { port } = server) {
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    get({ host: options.host, port, path: rawPath, headers }, resolve).on('error', reject);
  });
  return { status: response.statusCode, headers: response.headers, body: await text(response) };
}

test.each([
  '/',
  '/for-sale/details/1/',
  '/map?at=51.75,-1.25',
  '//',
  '/for-sale/property/St.-Albans',
  '/to-rent/property/.next.js/?pn=1',
])('%s answers the app', async (address) => {
  expect(await ask(address)).toMatchObject({ status: 200, body: 'the app' });
});

// Parsing the URL already resolves `/../` and `/%2e%2e/`, so those look for a `secret.txt` inside
// the app folder and get 404. An encoded slash or backslash survives the parsing and is refused
// with 400 once decoded.
test.each([
  ['/missing.js', 404],
  ['/api/missing', 404],
  ['/../secret.txt', 404],
  ['/%2e%2e/secret.txt', 404],
  ['/..%2fsecret.txt', 400],
  ['/a/..%5c..%5csecret.txt', 400],
  [`/${root}/secret.txt`, 404],
  ['/.env', 400],
  ['/index.html%00', 400],
  ['/%E0%A4%A', 400],
])('%s is refused with %i and a reason', async (address, status) => {
  const answer = await ask(address);
  expect(answer.status).toBe(status);
  expect(JSON.parse(answer.body)).toEqual({ error: expect.any(String) });
});

test('a fingerprinted script is compressed and kept; the page is checked every time', async () => {
  expect((await ask(SCRIPT, { 'accept-encoding': 'gzip' })).headers).toMatchObject({
    'content-encoding': 'gzip',
    'cache-control': expect.stringContaining('immutable'),
  });
  const { headers } = await ask('/');
  expect(headers['cache-control']).toBe('no-cache');
  // Sending the ETag back gets a 304, as the file has not changed.
  expect((await ask('/', { 'if-none-match': headers.etag })).status).toBe(304);
});

test('with a bundler, the app comes from there', async () => {
  // The shared server plays the bundler. `root` itself has no `index.html`, so the page can only
  // have come through the proxy.
  const bundler = { url: new URL(`http://${options.host}:${server.port}`), live: false };
  const front = await startServer({ ...options, appDirectory: root, bundler });
  const answer = await ask('/saved', {}, front);
  await front.close();
  expect(answer.body).toBe('the app');
});
