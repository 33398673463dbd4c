// Runs the journeys in test/phone, on the Android app and without a phone. Arguments go on to Playwright.
import '../test/ignore-settings.js';

import { ensureInstalled } from './lib/install.mjs';
import { bundlePhoneScript } from './lib/phone-script.mjs';
import { attach, bin, fail, step } from './lib/shell.mjs';

await ensureInstalled();
if (
  !(await step(
    'Bundling the Android app as plain code (a minute or two, when it changed)',
    bundlePhoneScript,
  ))
)
  fail('The app could not be bundled; see above.');

attach(bin('playwright'), ['test', '--config', 'test/phone', ...process.argv.slice(2)]);
