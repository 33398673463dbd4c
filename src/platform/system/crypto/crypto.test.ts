import { hexDigest, randomUUID } from '.';

test('a UUID is of version 4', () => {
  expect(randomUUID()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});

test('a digest has two digits for every byte', async () => {
  expect(await hexDigest('SHA-1', 'abc')).toBe('a9993e364706816aba3e25717850c26c9cd0d89d');
});
