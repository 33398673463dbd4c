import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '../..');
const read = (file: string) => readFileSync(path.join(root, file), 'utf8');

function catchError(run: () => void): Error {
  try {
    run();
  } catch (error) {
    return error as Error;
  }
  throw new Error('Nothing was thrown.');
}

test('the example lists every setting that the app reads, and no other', () => {
  const sources = ['app.config.ts', ...readdirSync(__dirname).map((name) => `src/config/${name}`)];
  const settings = sources.flatMap((file) => read(file).match(/EXPO_PUBLIC_[A-Z][A-Z_]+/g) ?? []);
  const listed = read('.env.example').match(/^#?EXPO_PUBLIC_[A-Z_]+(?==)/gm) ?? [];

  expect(listed.map((name) => name.replace('#', '')).sort()).toEqual([...new Set(settings)].sort());
});

describe('a build for an API of its own', () => {
  const { env } = process;
  afterEach(() => void (process.env = env));

  const configure = (settings: Record<string, string>) => {
    process.env = { ...env, EXPO_PUBLIC_API_ORIGIN: 'https://api.quarvo.test', ...settings };
    jest.isolateModules(() => void require('../../app.config'));
  };

  test('stops and names what production lacks, until all of that is set', () => {
    const settings: Record<string, string> = {};
    const build = () => configure(settings);
    expect(build).toThrow(/EXPO_PUBLIC_NUSK_COMPANY_NUMBER.*docs\/releasing\.md/);

    settings.EXPO_PUBLIC_NUSK_COMPANY_NUMBER = '1';
    expect(build).toThrow(/^(?!.*COMPANY_NUMBER).*EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID/);

    const [names = ''] = /\w+(, \w+)+/.exec(catchError(build).message) ?? [];
    for (const name of names.split(', ')) settings[name] = '1';
    expect(build).not.toThrow();
  });

  test.each([
    ['the demo server', { EXPO_PUBLIC_API_ORIGIN: 'http://192.168.0.2:8080' }],
    ['a sandbox', { EXPO_PUBLIC_APP_ENVIRONMENT: 'sandbox' }],
    ['a demo of that API', { EXPO_PUBLIC_DEMO: '1' }],
  ])('needs none of that for %s', (_, settings) => {
    expect(() => configure(settings)).not.toThrow();
  });
});
