// Checks the one-way rule between the rooms of src, and that no files import each other in a ring.
import { spawnSync } from 'node:child_process';

import { bin, fail, ROOT } from './lib/shell.mjs';

const cruise = spawnSync(bin('depcruise'), ['index.ts', 'src', 'demo', '--output-type', 'json'], {
  cwd: ROOT,
  encoding: 'utf8',
  maxBuffer: 256 * 1024 * 1024,
});
if (!cruise.stdout?.startsWith('{')) fail(`The imports could not be read:\n${cruise.stderr ?? cruise.error}`);

const { violations, totalCruised, ruleSetUsed } = JSON.parse(cruise.stdout).summary;

// With a TypeScript it cannot use, the cruiser reads nothing and still reports success.
if (totalCruised < 10)
  fail(`Only ${totalCruised} modules were read. Check the installed TypeScript version.`);

for (const { rule, from, to, cycle } of violations) {
  const remedy = ruleSetUsed.forbidden.find(({ name }) => name === rule.name).comment;
  const path = [from, ...(cycle?.map(({ name }) => name) ?? [to])].join(' → ');
  console.error(`${rule.name}: ${path}\n  ${remedy}`);
}
if (violations.length > 0) fail(`${violations.length} imports break the rules of the house.`);
console.log(`The imports of ${totalCruised} modules all go downwards.`);
