import { expect, test } from '../support';

const LISTING = 'https://quarvo.example/for-sale/details/70000001/';
const SEARCH = 'https://quarvo.example/for-sale/houses/oxford/';

test('a link starts the app on its listing, and back leads home', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch({ link: LISTING });
  await expect(phone).toBeAt('Listing Details');

  await phone.pressBack();
  await expect(phone).toBeAt('Search Home');
});

test('a push starts the app on its new listings, and back leads home and out', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner' });
  await phone.launch({ push: await phone.askDemo('GET', 'property-alert') });
  await expect(phone).toBeAt('New Listings');

  await phone.pressBack();
  await expect(phone).toBeAt('Search Home');
  await expect(phone).not.toHaveLeftTheApp();
  await phone.pressBack();
  await expect(phone).toHaveLeftTheApp();
});

// Each of these starts the app anew, so a step that fails keeps no other from being tried.

test('after Android has ended the app, only a new tap opens a page', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner' });
  const push = await phone.askDemo('GET', 'property-alert');
  await phone.launch({ link: SEARCH });
  await expect(phone).toBeAt('Search Results');

  await phone.restore({ link: LISTING });
  await expect.soft(phone).toBeAt('Listing Details');
  await phone.restore({ push });
  await expect.soft(phone).toBeAt('New Listings');
  await phone.restore();
  await expect.soft(phone).toBeAt('Search Home');

  await phone.launch({ push });
  await phone.restore();
  await expect.soft(phone).toBeAt('Search Home');
});

test('of what is tapped before the script runs, the last opens', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner' });
  const push = await phone.askDemo('GET', 'property-alert');

  await phone.launch({ link: SEARCH }, { link: LISTING });
  await expect.soft(phone).toBeAt('Listing Details');
  await phone.launch({ link: SEARCH }, { push });
  await expect.soft(phone).toBeAt('New Listings');
  await phone.launch({ push }, { link: LISTING });
  await expect.soft(phone).toBeAt('Listing Details');
  // The icon, by somebody who did not wait.
  await phone.launch({ link: LISTING }, {});
  await expect.soft(phone).toBeAt('Listing Details');
});

test('a window that Android makes anew starts on the home screen, and takes links', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch({ link: LISTING });
  await phone.renewWindow();
  await expect(phone).toBeAt('Search Home');
  await phone.receiveLink(LISTING);
  await expect(phone).toBeAt('Listing Details');
});

test('what starts a fresh install, and what follows, waits for the answer on consent', async ({
  takePhone,
}) => {
  const phone = await takePhone({ firstRun: true });
  for (const launch of [{ link: LISTING }, { push: await phone.askDemo('GET', 'property-alert') }]) {
    await phone.launch(launch);
    await expect(phone).toBeAt('Privacy');
  }
  await phone.receiveLink(LISTING);
  await expect(phone).toBeAt('Privacy');

  await phone.press('Accept all');
  await expect(phone).toBeAt('Listing Details');
  await phone.pressBack();
  await expect(phone).toBeAt('Search Home');
  await phone.pressBack();
  await expect(phone).toHaveLeftTheApp();
});

test('a start without a network goes on with its push or link once there is one', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner' });
  const push = await phone.askDemo('GET', 'property-alert');
  const setNetwork = (fault: 'unreachable' | null) =>
    phone.askDemo('PUT', 'settings', { switches: { '*': fault } });

  for (const [launch, screen] of [
    [{ push }, 'New Listings'],
    [{ link: SEARCH }, 'Search Results'],
  ] as const) {
    await setNetwork('unreachable');
    await phone.launch(launch);
    await expect(phone).toShow('No internet connection');
    await setNetwork(null);
    await expect(phone).toBeAt(screen);
  }
});

test('whoever closes the notice of a missing network is not led away later', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner', switches: { '*': 'unreachable' } });
  await phone.launch({ link: LISTING });
  await expect(phone).toShow('No internet connection');
  await phone.pressBack();
  await expect(phone).toBeAt('Search Home');

  await phone.askDemo('PUT', 'settings', { switches: { '*': null } });
  await expect(phone).toShow('For you');
  await expect(phone).toBeAt('Search Home');
});

test('no link gets past a forced update', async ({ takePhone }) => {
  const phone = await takePhone({ remoteConfig: { minimum_app_version: '"99.0.0"' } });
  await phone.launch({ link: LISTING });
  await phone.receiveLink(LISTING);
  await expect(phone).toShow('Update now');
});

test('a link reaches the app while it runs', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.receiveLink(LISTING);
  await expect(phone).toBeAt('Listing Details');
});
