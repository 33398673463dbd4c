// On a new machine Babel has the whole app to go through, and the first tests of each worker would wait for it.
// Jest runs this before any test, and it does that work once, on all cores and outside the tests' time limits.
const crypto = require('node:crypto');
const fs = require('node:fs');
const { createRequire } = require('node:module');
const path = require('node:path');

const jestRequire = createRequire(require.resolve('jest'));

/** As Jest itself asks for a module. Otherwise what is kept here would not be found again. */
const TRANSFORM_OPTIONS = {
  isInternalModule: false,
  supportsDynamicImport: false,
  supportsExportNamespaceFrom: false,
  supportsStaticESM: false,
  supportsTopLevelAwait: false,
  collectCoverage: false,
  collectCoverageFrom: [],
  coverageProvider: 'babel',
};
const CONDITIONS = ['require', 'default', 'react-native'];
const CODE = /\.[cm]?[jt]sx?$/;

// ---- In a worker ----

let transformer;

async function setup(config) {
  transformer = await jestRequire('@jest/transform').createScriptTransformer(config, new Map());
}

/** Compiles a file, unless Jest has it, and gives the names that it imports. */
function compile(file) {
  const { code } = transformer.transform(file, TRANSFORM_OPTIONS, fs.readFileSync(file, 'utf8'));
  return Array.from(code.matchAll(/\brequire(?:Actual)?\(\s*['"]([^'"]+)['"]/g), ([, name]) => name);
}

// ---- In Jest ----

async function compileAll(config, numWorkers) {
  const { default: Runtime } = jestRequire('jest-runtime');
  const { Worker } = jestRequire('jest-worker');
  const { hasteFS, resolver } = await Runtime.createContext(config, { console, maxWorkers: numWorkers });
  const workers = new Worker(__filename, {
    exposedMethods: ['compile'],
    numWorkers,
    setupArgs: [config],
  });

  const seen = new Set();
  async function visit(file) {
    if (seen.has(file) || !CODE.test(file)) return;
    seen.add(file);
    // A file that cannot be compiled is for its tests to tell.
    const names = await workers.compile(file).catch(() => []);
    await Promise.all(names.map((name) => find(file, name)).map((found) => found && visit(found)));
  }
  function find(from, name) {
    if (resolver.isCoreModule(name)) return undefined;
    try {
      return resolver.resolveModule(from, name, { conditions: CONDITIONS });
    } catch {
      // An optional package, or a text that only looks like an import.
      return undefined;
    }
  }
  await Promise.all([...hasteFS.getAllFiles(), ...config.setupFiles].map(visit));
  await workers.end();
}

async function fillBabelCache({ maxWorkers }, config) {
  const settings = ['package-lock.json', 'babel.config.js'].map((file) =>
    fs.readFileSync(path.join(config.rootDir, file)),
  );
  const digest = crypto.createHash('sha1').update(JSON.stringify(config));
  settings.forEach((content) => digest.update(content));
  // It lies with what it tells of. What is edited later is compiled in passing.
  const stamp = path.join(config.cacheDirectory, `filled-${digest.digest('hex')}`);
  if (!config.cache || fs.existsSync(stamp)) return;

  console.log('Compiling the app for its tests, once');
  await compileAll(config, maxWorkers);
  fs.writeFileSync(stamp, '');
}

module.exports = Object.assign(fillBabelCache, { setup, compile });
