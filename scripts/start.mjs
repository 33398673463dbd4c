// Installs what is missing, builds the browser app when it changed, and serves it with the demo API.
import { buildBrowserApp } from './lib/builds.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { requireAppPort } from './lib/ports.mjs';
import { attach, bin, fail, step } from './lib/shell.mjs';

await requireAppPort();
await ensureInstalled();
if (
  !(await step('Building the browser app (a minute or two, when it changed)', () => buildBrowserApp('dist')))
)
  fail('The app could not be built; see above.');
attach(bin('tsx'), ['demo/main.ts']);
