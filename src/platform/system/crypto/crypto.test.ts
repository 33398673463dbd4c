import { hexDigest, randomUUID, timeBasedUUID } from '.';

test('a UUID is of version 4', () => {
  expect(randomUUID()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});

test('a time-based UUID is of version 1, and holds the time', () => {
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.UTC(2022, 1, 22, 19, 22, 22));
  expect(timeBasedUUID()).toMatch(/^c232ab00-9414-11ec-[89ab][\da-f]{3}-01[\da-f]{10}$/);
});

test('a digest has two digits for every byte', async () => {
  expect(await hexDigest('SHA-1', 'abc')).toBe('a9993e364706816aba3e25717850c26c9cd0d89d');
});
