// Edit and see: the demo server in front of the development bundler, both following changes.
import { DEMO_ENV } from './lib/builds.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { findFreePort, requireAppPort } from './lib/ports.mjs';
import { attach, bin } from './lib/shell.mjs';

await requireAppPort();
await ensureInstalled();

const bundlerPort = await findFreePort();
attach(bin('expo'), ['start', '--web', '--localhost', '--port', String(bundlerPort)], {
  ...DEMO_ENV,
  BROWSER: 'none',
});
attach(
  bin('tsx'),
  ['watch', '--clear-screen=false', '--include', 'src/graphql/schema.graphql', 'demo/main.ts'],
  {
    APP_PROXY: `http://127.0.0.1:${bundlerPort}`,
  },
);
