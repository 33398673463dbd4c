import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';

import { ROOT } from './shell.mjs';

function filesIn(entry) {
  // The Mac's Finder leaves a .DS_Store in the folders that it shows.
  if (!fs.existsSync(entry) || path.basename(entry) === '.DS_Store') return [];
  if (!fs.statSync(entry).isDirectory()) return [entry];
  return fs
    .readdirSync(entry)
    .sort()
    .flatMap((name) => filesIn(path.join(entry, name)));
}

/** Remembers, in the file `stamp`, from which sources and settings something was last made. */
export function fingerprint(stamp, sources, settings = '') {
  const stampFile = path.join(ROOT, stamp);
  const hash = createHash('sha256').update(settings);
  for (const file of sources.flatMap((source) => filesIn(path.resolve(ROOT, source)))) {
    if (!/\.test\.tsx?$/.test(file)) hash.update(path.relative(ROOT, file)).update(fs.readFileSync(file));
  }
  const digest = hash.digest('hex');

  return {
    isCurrent: fs.existsSync(stampFile) && fs.readFileSync(stampFile, 'utf8') === digest,
    save: () => fs.writeFileSync(stampFile, digest),
  };
}
