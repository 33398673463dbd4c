import { fingerprint } from './fingerprint.mjs';
import { fail, run, step } from './shell.mjs';

const OLDEST_NODE = [20, 19];

function requireRecentNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major > OLDEST_NODE[0] || (major === OLDEST_NODE[0] && minor >= OLDEST_NODE[1])) return;
  fail(
    `Quarvo needs Node ${OLDEST_NODE.join('.')} or newer, and this is ${process.versions.node}. Install a newer Node and try again.`,
  );
}

/** Installs the packages, unless they are the ones the lock file names. */
export async function ensureInstalled() {
  requireRecentNode();
  const packages = fingerprint('node_modules/.installed-from', ['package-lock.json', 'patches']);
  if (packages.isCurrent) return;

  const installed = await step('Installing packages (a minute or two, once)', async () => {
    await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund', '--loglevel=error']);
    packages.save();
  });
  if (!installed) fail('The packages could not be installed. Check your connection and try again.');
}
