// A scenario for the bench: 200 rows with pictures and buttons. The pictures come from the demo server,
// so give the bench the address of a running demo build (`npm start`), not a folder.
const address = process.argv.find((argument) => /^https?:/.test(argument));
if (!address) throw new Error('This scenario needs the address of a running demo build.');
const { origin } = new URL(address);

// A fresh install would ask for consent instead of opening the list.
const answer = await fetch(`${origin}/demo/api/device`, {
  method: 'POST',
  headers: { 'content-type': 'application/json' },
  body: '{}',
});
const localStorage = Object.entries((await answer.json()).localStorage).map(([name, value]) => ({
  name,
  value,
}));

const row = '[data-testid="long-list-row"]';

export default {
  name: 'long list',
  path: '/long-list',
  ready: `${row} img`,
  list: row,
  row,
  scroll: { distance: 20000, speed: 2000 },
  context: { storageState: { cookies: [], origins: [{ origin, localStorage }] } },
};
