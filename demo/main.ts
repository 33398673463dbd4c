/*
 * Starts the demo server with what the environment variables say, and then prints its addresses
 * and accounts, or the reason why it could not listen.
 */
import path from 'node:path';

import { ROUTES } from './routes';
import { startServer } from './server';
import { DEMO_ACCOUNTS, DEMO_PASSCODE, DEMO_PASSWORD } from './world/accounts';

const LOOPBACK = '127.0.0.1';
const LOCAL_HOSTS = [LOOPBACK, '0.0.0.0', '::', '::1'];

const { APP_DIR, APP_PROXY, APP_PROXY_LIVE } = process.env;
const host = process.env.HOST || LOOPBACK;
const port = process.env.PORT || '8080';

/**
 * Takes the port that the running server reports, and not the text of PORT.
 */
function greet(listeningPort: number) {
  const address = `http://${LOCAL_HOSTS.includes(host) ? 'localhost' : host}:${listeningPort}`;
  const accounts = DEMO_ACCOUNTS.map(({ email, situation }) => `  ${email.padEnd(23)} ${situation}`);
  console.log(`
Quarvo is running. Open it in a phone, with the demo's controls beside it:

  ${address}/demo/frame.html

The app alone: ${address}
The controls alone (accounts, every screen, switches, events): ${address}/demo

Demo accounts (password ${DEMO_PASSWORD}, passcode ${DEMO_PASSCODE}):
${accounts.join('\n')}
`);
}

/**
 * The port is text, so Number comes before the addition: 8080 leads to the suggestion 8090, where
 * joining the texts would give 808010.
 */
function explain(error: NodeJS.ErrnoException): string {
  switch (error.code) {
    case 'EADDRINUSE':
      return `Port ${port} is in use: stop the program that holds it, or choose another with PORT=${Number(port) + 10} npm start.`;
    case 'EACCES':
    case 'ERR_SOCKET_BAD_PORT':
      return `Port ${port} cannot be used: set PORT to a number from 1024 to 65535.`;
    default:
      return `The demo server could not listen on ${host}:${port}: ${error.message}`;
  }
}

startServer({
  routes: ROUTES,
  host,
  port: Number(port),
  appDirectory: path.resolve(APP_DIR || path.join(__dirname, '../dist')),
  bundler: APP_PROXY ? { url: new URL(APP_PROXY), live: APP_PROXY_LIVE !== '0' } : undefined,
}).then(
  (server) => greet(server.port),
  (error: NodeJS.ErrnoException) => {
    console.error(explain(error));
    // Sets the code without ending the process at once, so that the message can still be written
    // out.
    process.exitCode = 1;
  },
);
