import net from 'node:net';

import { fail } from './shell.mjs';

function tryPort(port) {
  return new Promise((resolve) => {
    const server = net.createServer().on('error', () => resolve(undefined));
    server.listen(port, process.env.HOST ?? '127.0.0.1', () => {
      const taken = server.address().port;
      server.close(() => resolve(taken));
    });
  });
}

export const findFreePort = () => tryPort(0);

/** Fails before a long build rather than after it. */
export async function requireAppPort() {
  const port = Number(process.env.PORT ?? 8080);
  if (!Number.isInteger(port) || port < 1 || port > 65535) fail('PORT has to be a number from 1 to 65535.');
  if (!(await tryPort(port))) {
    fail(`Port ${port} is busy. Stop what is using it, or choose another: PORT=${port + 1} npm start`);
  }
}
