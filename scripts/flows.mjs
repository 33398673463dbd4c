// Runs the journeys in flows/ against a fresh browser build, or against the running app that FLOWS_ORIGIN names.
// Arguments go on to Playwright.
import '../test/ignore-settings.js';

import { buildBrowserApp, TESTED_APP } from './lib/builds.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { findFreePort } from './lib/ports.mjs';
import { attach, bin, fail, step } from './lib/shell.mjs';

await ensureInstalled();
const chromium = await ensureChromium();
if (!process.env.FLOWS_ORIGIN && !(await step('Building the browser app', () => buildBrowserApp(TESTED_APP))))
  fail('The app could not be built; see above.');

attach(bin('playwright'), ['test', ...process.argv.slice(2)], {
  CHROMIUM_PATH: chromium,
  FLOWS_PORT: String(await findFreePort()),
});
