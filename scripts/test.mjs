// Every check of the project. All of them run, so that one pass shows everything that is wrong.
import '../test/ignore-settings.js';

import { buildBrowserApp, bundleAndroidApp, checkScripts, TESTED_APP } from './lib/builds.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { ensureInstalled } from './lib/install.mjs';
import { checkNativeCodegen, checkNativeProject } from './lib/native.mjs';
import { bundlePhoneScript } from './lib/phone-script.mjs';
import { bin, fail, run, secondsSince, step } from './lib/shell.mjs';

const start = Date.now();
const failed = [];
let passedTests = 0;

async function check(title, work) {
  if (!(await step(title, work))) failed.push(title);
}

const quietly = (command, args, remedy) => async () => {
  await run(command, args).catch((error) => {
    throw new Error([error.message, remedy].filter(Boolean).join('\n'));
  });
};

const counting = (command, args) => async () => {
  const output = await run(command, args, { env: { FORCE_COLOR: '0' } });
  const passed = Number([...output.matchAll(/^(?:Tests:.*?|\s*)(\d+) passed/gm)].at(-1)?.[1] ?? 0);
  if (passed === 0) throw new Error(`No test ran.\n${output}`);
  passedTests += passed;
  // Only the flows have a second try.
  const [, late] = /^\s*(\d+) flaky\s*$/m.exec(output) ?? [];
  return `${passed} passed${late ? `, ${late} only at the second try` : ''}`;
};

await ensureInstalled();
// The last check needs it. Say so before the long ones run.
await ensureChromium();

await Promise.all([
  check('Generated code is current', quietly(bin('graphql-codegen'), ['--check'], 'Run: npm run generate')),
  check('Types', quietly(bin('tsc'), [])),
  check('Lint', quietly(bin('eslint'), ['.', '--max-warnings', '0'])),
  check('Formatting', quietly(bin('prettier'), ['--check', '.'], 'Run: npm run format')),
  check('Layers', quietly(process.execPath, ['scripts/layers.mjs'])),
  check('Unused exports', quietly(bin('knip'), [])),
  check(
    'Exports that only tests use',
    quietly(
      bin('knip'),
      ['--production', '--config', 'knip.production.json'],
      'Remove it with its test, or mark what a test needs as @internal',
    ),
  ),
  check('Native Android project', checkNativeProject),
  check('Native code generation', checkNativeCodegen),
  // Made here because most of these need one core only.
  check('Android app as plain code', bundlePhoneScript),
]);
await check('Unit and screen tests', counting(bin('jest'), []));
await check('Android app on a phone without a screen', counting(process.execPath, ['scripts/phone.mjs']));
// Side by side, because one core alone puts each of them together at the end.
await Promise.all([
  check('Android bundle', bundleAndroidApp),
  check('Browser build', () => buildBrowserApp(TESTED_APP).then(checkScripts)),
]);
await check('Flows in Chromium', counting(process.execPath, ['scripts/flows.mjs']));

if (failed.length > 0) fail(`Failed after ${secondsSince(start)}: ${failed.join(', ')}.`);
console.log(`\n✓ Every check passed, with ${passedTests} tests, in ${secondsSince(start)}.`);
