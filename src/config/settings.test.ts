import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const root = path.join(__dirname, '../..');
const read = (file: string) => readFileSync(path.join(root, file), 'utf8');

test('the example lists every setting that the app reads, and no other', () => {
  const sources = ['app.config.ts', ...readdirSync(__dirname).map((name) => `src/config/${name}`)];
  const settings = sources.flatMap((file) => read(file).match(/EXPO_PUBLIC_[A-Z][A-Z_]+/g) ?? []);
  const listed = read('.env.example').match(/^#?EXPO_PUBLIC_[A-Z_]+(?==)/gm) ?? [];

  expect(listed.map((name) => name.replace('#', '')).sort()).toEqual([...new Set(settings)].sort());
});
