import fs from 'node:fs';
import path from 'node:path';

import { fingerprint } from './fingerprint.mjs';
import { fail, ROOT, run, step } from './shell.mjs';

const OLDEST_NODE = [20, 19];

function requireRecentNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major > OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor >= OLDEST_NODE[1])) return;
  fail(
    `Quarvo needs Node ${OLDEST_NODE.join('.')} or newer, and this is ${process.versions.node}. Install a newer Node and try again.`,
  );
}

const readPackages = () => fingerprint('node_modules/.installed-from', ['package-lock.json', 'patches']);

/** Notes from what the packages were installed, unless those for development were left out. */
export function noteInstalled() {
  const { devDependencies } = JSON.parse(fs.readFileSync(path.join(ROOT, 'package.json'), 'utf8'));
  const isHere = (name) => fs.existsSync(path.join(ROOT, 'node_modules', name));
  if (Object.keys(devDependencies).every(isHere)) readPackages().save();
}

/** Installs the packages, unless they are the ones the lock file names. */
export async function ensureInstalled() {
  requireRecentNode();
  if (readPackages().isCurrent) return;

  const installed = await step('Installing packages (a minute or two, once)', async () => {
    await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error']);
    // Where npm is set to ignore scripts, it has applied no patches.
    if (!readPackages().isCurrent) await run('npm', ['run', 'postinstall']);
  });
  if (!installed) fail('The packages could not be installed. Check your connection and try again.');
}
