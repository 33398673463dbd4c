import fs from 'node:fs';
import path from 'node:path';

import { fail, run } from './shell.mjs';

// The shell draws no browser window around each page, and so is quicker.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];

// A Mac keeps its programs off the PATH.
const MAC_PROGRAMS = ['Google Chrome', 'Chromium'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

function findInstalled() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [...onPath, ...MAC_PROGRAMS].find(fs.existsSync);
}

async function findOrInstall() {
  const named = process.env.CHROMIUM_PATH;
  if (named && !fs.existsSync(named)) throw new Error(`CHROMIUM_PATH names ${named}, which does not exist.`);
  if (named) return named;

  if (!findInstalled() && process.getuid?.() === 0 && fs.existsSync('/etc/debian_version')) {
    console.log('  Installing Chromium from Debian’s packages');
    const env = { DEBIAN_FRONTEND: 'noninteractive' };
    await run('apt-get', ['update'], { env });
    const install = (name) => run('apt-get', ['install', '--yes', '--no-install-recommends', name], { env });
    await install('chromium-headless-shell').catch(() => install('chromium'));
  }

  const found = findInstalled();
  if (!found) throw new Error('The flows need Chromium. Install it, or name a Chrome in CHROMIUM_PATH.');
  return found;
}

/** The path of a Chromium: the one named, an installed one, or Debian's, installed when that is possible. */
export const ensureChromium = () => findOrInstall().catch((error) => fail(error.message));
