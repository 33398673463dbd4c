// The app's Android script and what belongs to it, read once for all phones of this process.
import fs from 'node:fs';
import { SourceMap } from 'node:module';
import path from 'node:path';
import vm from 'node:vm';

const PROJECT = path.resolve(__dirname, '../../..');
const OUTPUT = path.join(PROJECT, '.cache/phone');
const SCRIPT = path.join(OUTPUT, 'index.js');

const once = <Value>(make: () => Value) => {
  let made: { value: Value } | undefined;
  return () => (made ??= { value: make() }).value;
};
const readJson = (file: string) => JSON.parse(fs.readFileSync(file, 'utf8'));

export const appScript = once(() => new vm.Script(fs.readFileSync(SCRIPT, 'utf8'), { filename: SCRIPT }));
export const contracts = once(() => readJson(path.join(OUTPUT, 'contracts.json')));
/** The app's configuration, as the build stores it in the app. */
export const manifest = once(() => fs.readFileSync(path.join(OUTPUT, 'manifest.json'), 'utf8'));
export const versionOf = (name: string): string =>
  readJson(path.join(PROJECT, 'node_modules', name, 'package.json')).version;

const sourceMap = once(() => new SourceMap(readJson(`${SCRIPT}.map`)));

/** Turns places in the bundle into places in the sources. */
export function toSource(text: string): string {
  return text.replace(/[^\s()]*index\.js:(\d+):(\d+)/g, (place, line, column) => {
    const entry = sourceMap().findEntry(line - 1, column - 1);
    if (!('originalSource' in entry)) return place;
    return `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}`;
  });
}

/** React Native's defaults, with what the new architecture switches on. */
export const featureFlags = once(() => {
  const file = 'react-native/ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h';
  const source = fs.readFileSync(path.join(PROJECT, 'node_modules', file), 'utf8');
  const defaults = source.matchAll(/(?:bool|double) (\w+)\(\) override \{\s*return ([^;]+);/g);
  return {
    ...Object.fromEntries(Array.from(defaults, ([, name, value = '']) => [name, JSON.parse(value)])),
    enableBridgelessArchitecture: true,
    enableFabricRenderer: true,
    useNativeViewConfigsInBridgelessMode: true,
    useTurboModuleInterop: true,
    useTurboModules: true,
  };
});
