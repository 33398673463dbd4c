// A phone without a screen: a JavaScript context with the app's Android script in it, over the files in native/.
import crypto from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { inspect } from 'node:util';
import vm from 'node:vm';

import { patientTimers } from '../../patient-timers';
import { createLayout } from './layout';
import { createNetwork } from './network';
import { appScript, contracts, featureFlags, manifest, toSource, versionOf } from './script';
import type { Disk, Launch, NativeSide } from './types';

const NATIVE = path.join(__dirname, 'native');
/** These define what the others build on, so they come first. */
const FOUNDATIONS = [
  'hermes.js',
  'contracts.js',
  'react-native-views.js',
  'react-native-layout.js',
  'react-native-modules.js',
  'main-activity.js',
  'react-native-worklets.js',
];
const LIBRARIES = fs
  .readdirSync(NATIVE)
  .filter((file) => file.endsWith('.js') && !FOUNDATIONS.includes(file));

const SCREEN = { width: 412, height: 915, scale: 2.625 };
const INSETS = { top: 24, left: 0, right: 0, bottom: 24 };
const LOG_LEVEL_ERROR = 3;

interface ProcessOptions {
  /** The demo server's. */
  port: number;
  disk: Disk;
  launch: Launch;
  /** The build's EXPO_PUBLIC_ settings. */
  settings: Record<string, string>;
  /** Whether Android itself finds the internet. */
  hasInternet: boolean;
  hasScreenReader: boolean;
  /** Takes what a phone would stumble over. */
  faults: string[];
}

type AppGlobal = typeof globalThis & {
  __r<Module>(module: string): Module;
  RN$AppRegistry: { runApplication(name: string, options: object): void };
  RN$stopSurface(rootTag: number): void;
};

interface ErrorReport {
  methodName: string;
  lineNumber: number;
  column: number;
}

/** Where an error came about: its stack, or what React Native reports of one. */
function readStack(cause: unknown): string[] {
  const stack = (cause as { stack?: string | ErrorReport[] } | undefined)?.stack ?? '';
  const calls = Array.isArray(stack)
    ? stack.map(
        ({ methodName, lineNumber, column }) => `at ${methodName} (index.js:${lineNumber}:${column + 1})`,
      )
    : stack.split('\n').filter((line) => /^ +at (?!.*\bnode:)/.test(line));
  // In words of our own, as Playwright takes lines that look like a stack out of the message.
  return calls.slice(0, 8).map((call) =>
    toSource(call.trim())
      .replace(/^at/, 'in')
      .replace(/\/?((?:src|node_modules)\/.*?:\d+):\d+/, '$1'),
  );
}

/** An error, or the one in the context that the app's logger was given. */
const errorIn = (value: unknown): Error | undefined =>
  [value, Object(value).error].find((each) => typeof Object(each).stack === 'string');

const show = (value: unknown) => inspect(value, { depth: 2, breakLength: Infinity }).slice(0, 200);

const describe = (value: unknown) =>
  errorIn(value)?.message ?? (typeof value === 'string' ? value : show(value));

/** Timers that end with the app's process. What still runs after that can start no more of them. */
function createClock() {
  const stops = new Set<() => void>();
  let hasEnded = false;
  const keep = (stop: () => void) => {
    if (hasEnded) stop();
    else stops.add(stop);
    return () => {
      stop();
      stops.delete(stop);
    };
  };
  return {
    later(work: () => void, delay: number) {
      const timer = patientTimers.setTimeout(() => {
        stop();
        work();
      }, delay);
      const stop = keep(() => clearTimeout(timer));
      return stop;
    },
    every(work: () => void, delay: number) {
      const timer = patientTimers.setInterval(work, delay);
      return keep(() => clearInterval(timer));
    },
    soon: (work: () => void) => void setImmediate(() => hasEnded || work()),
    end() {
      hasEnded = true;
      stops.forEach((stop) => stop());
    },
  };
}

/** Starts the app's process. The answer is what a phone's own side sees of it. */
export async function startProcess(options: ProcessOptions) {
  const { port, disk, launch, settings, hasInternet, hasScreenReader, faults } = options;
  const context = vm.createContext({});
  const global: AppGlobal = vm.runInContext('globalThis', context);
  Object.assign(global, { process: { env: { ...settings } } });

  /** The cause is an error, what React Native reports of one, or a text. */
  const fault = (message: string, cause?: unknown) =>
    void faults.push(
      [toSource(message), ...(typeof cause === 'string' ? [cause] : readStack(cause))].join('\n  '),
    );
  const openStore = (name: string) => {
    if (!disk.has(name)) disk.set(name, new Map());
    return disk.get(name)!;
  };
  const network = createNetwork({ port, jar: openStore('cookies'), fault });

  /** What the files in native/ find, and to which they add what they offer each other. */
  const phone = {
    SCREEN,
    INSETS,
    global,
    launch,
    hasInternet,
    hasScreenReader,
    fault,
    guard(name: string, work: () => unknown) {
      try {
        return work();
      } catch (error) {
        fault(`${name}: ${(error as Error | undefined)?.message ?? error}`, error);
      }
    },
    /** React logs as an error also what an error boundary has caught. */
    log(message: string, level: number) {
      const lines = message.replaceAll('\\n', '\n').split('\n');
      if (level === LOG_LEVEL_ERROR) fault(`console.error: ${lines.slice(0, 10).join('\n')}`);
    },
    show,
    /** What an object of the app's stands for on the native side. */
    nativeState: new WeakMap(),
    /** Every native method that the app has called, as "Module.method". */
    calls: new Set<string>(),
    contracts: contracts(),
    featureFlags: featureFlags(),
    manifest: manifest(),
    versionOf,
    openStore,
    ...network,
    ...createClock(),
    now: () => performance.now(),
    layOut: await createLayout(),
    createThread: (): typeof globalThis => vm.runInContext('globalThis', vm.createContext({})),
    utf8: (text: string) => Buffer.from(text, 'utf8'),
    digest: (algorithm: string, target: Uint8Array, data: Uint8Array) =>
      target.set(crypto.createHash(algorithm.replace('-', '')).update(Buffer.from(data)).digest()),
    fillRandomly(array: Uint8Array) {
      crypto.randomFillSync(Buffer.from(array.buffer, array.byteOffset, array.byteLength));
      return array;
    },

    /** Native modules, by name. */
    modules: {},
    /** What Nitro creates, by name. */
    hybrids: {},
    /** What a kind of view reports by itself once it stands. */
    onShow: {},
    /** What a kind of view does whenever anything was rendered. */
    onUpdate: {},
    /** What a view does when the app tells it to. */
    onCommand: {},
  };

  for (const file of [...FOUNDATIONS, ...LIBRARIES]) {
    const filename = path.join(NATIVE, file);
    const module: { exports?: (target: typeof phone) => object | undefined } = {};
    // Inside the app's context, so that promises, arrays and errors are of the kinds that the app knows.
    const place = { filename, parsingContext: context };
    vm.compileFunction(fs.readFileSync(filename, 'utf8'), ['module'], place)(module);
    for (const [part, entries] of Object.entries(module.exports?.(phone) ?? {}))
      Object.assign(phone[part as 'modules'], entries);
  }

  // React Native hands on to this console what the app's logger prints, with errors still whole.
  global.console.warn = (level: string, ...details: unknown[]) => {
    const error = details.map(errorIn).find(Boolean);
    if (level === '[error]' || error) fault(`handled failure: ${details.map(describe).join(' ')}`, error);
  };
  const app = phone as typeof phone & NativeSide;
  launch.taps.forEach(app.tapOutside);
  appScript().runInContext(context);
  // Its notes of warnings would lie over the screens, and make an empty one look full.
  global.__r<typeof import('react-native')>('node_modules/react-native/index.js').LogBox.ignoreAllLogs();

  let rootTag = 1;
  /** Opens a window of the app's, and gives the way to close it. */
  function openWindow() {
    const tag = (rootTag += 10);
    global.RN$AppRegistry.runApplication('main', { rootTag: tag, initialProps: {}, fabric: true });
    return () => global.RN$stopSurface(tag);
  }

  return Object.assign(app, {
    openWindow,
    closeWindow: openWindow(),
    /** A module of the app, by its path within the project. */
    require: <Module>(file: string) => global.__r<Module>(file),
  });
}

export type AppProcess = Awaited<ReturnType<typeof startProcess>>;
