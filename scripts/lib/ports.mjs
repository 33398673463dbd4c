import net from 'node:net';

import { fail } from './shell.mjs';

const LOOPBACK = '127.0.0.1';

function tryPort(port, host) {
  return new Promise((resolve, reject) => {
    const server = net.createServer().on('error', reject);
    server.listen(port, host, () => {
      const taken = server.address().port;
      server.close(() => resolve(taken));
    });
  });
}

export const findFreePort = () => tryPort(0, LOOPBACK);

/** Fails before a long build rather than after it. */
export async function requireAppPort() {
  const port = Number(process.env.PORT ?? 8080);
  if (!Number.isInteger(port) || port < 1 || port > 65535) fail('PORT has to be a number from 1 to 65535.');
  const host = process.env.HOST || LOOPBACK;
  await tryPort(port, host).catch(({ code, message }) => {
    if (code === 'EADDRINUSE')
      fail(`Port ${port} is busy. Stop what is using it, or choose another: PORT=${port + 1} npm start`);
    fail(`The app cannot be served on ${host}:${port}: ${message}\nCheck HOST and PORT.`);
  });
}
