import { expect, test } from '../support';

const LISTING = 'https://quarvo.example/for-sale/details/70000001/';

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

test('a link reaches the app while it runs', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.receiveLink(LISTING);
  await expect(phone).toBeAt('Listing Details');
});
