/**
 * Browser options for a user who has consented: a fresh install would ask for that first. Data and pictures
 * come from the demo server, so the bench needs the address of a running demo build (`npm start`), not a folder.
 */
export async function consentedUser() {
  const address = process.argv.find((argument) => /^https?:/.test(argument));
  if (!address) throw new Error('This scenario needs the address of a running demo build.');
  const { origin } = new URL(address);

  const answer = await fetch(`${origin}/demo/api/device`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: '{}',
  });
  const stored = Object.entries((await answer.json()).localStorage);
  const localStorage = stored.map(([name, value]) => ({ name, value }));

  return { storageState: { cookies: [], origins: [{ origin, localStorage }] } };
}
