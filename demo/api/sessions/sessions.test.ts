import { createSession, readSession } from './sessions';

test('the session id, which goes to analytics, neither signs in nor gives away a token that does', () => {
  const { quarvosid, quarvoat } = createSession(7);

  expect(readSession({ authorization: `Bearer ${quarvoat}` })).toMatchObject({ userId: 7 });
  expect(readSession({ 'x-quarvo-sid': quarvosid })).toBeNull();
  expect(readSession({ authorization: `Bearer ${quarvosid}` })).toBeNull();
  expect(quarvoat).not.toContain(quarvosid.slice(-24));
});
