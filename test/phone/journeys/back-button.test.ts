import { expect, test } from '../support';

// Each press closes what lies on top, and only that.

test('back closes the keyboard, then the sheet, then the results', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner' });
  await phone.launch();
  await phone.open('/for-sale/property/oxford/');
  await phone.press('Save search');
  await phone.press('Search name');
  expect(phone.isKeyboardOpen()).toBe(true);

  await phone.pressBack();
  expect(phone.isKeyboardOpen()).toBe(false);
  await expect(phone).toShow('Save my search');

  await phone.pressBack();
  await expect(phone).not.toShow('Save my search');
  await expect(phone).toBeAt('Search Results');

  await phone.pressBack();
  await expect(phone).toBeAt('Search Home');
});

test('back drops the link that the user waits for', async ({ takePhone }) => {
  const phone = await takePhone({ switches: { searchListingsApp: 'slow' } });
  await phone.launch();
  const answered = phone.receiveLink('https://quarvo.example/for-sale/houses/oxford/');
  await expect(phone).toShow('loading-overlay');

  await phone.pressBack();
  await expect(phone).not.toShow('loading-overlay');
  await answered;
  await expect(phone).toBeAt('Search Home');
});

test('back lowers the raised drawer before it leaves the app', async ({ takePhone }) => {
  const phone = await takePhone({ account: 'owner' });
  const drawerTop = async () => (await phone.find('search-home-drawer')).top;
  await phone.launch();
  const resting = await drawerTop();
  await phone.adjust('Bottom Sheet', 'increment');
  await expect.poll(drawerTop).toBeLessThan(50);

  await phone.pressBack();
  await expect.poll(drawerTop).toBeCloseTo(resting, 0);
  await expect(phone).not.toHaveLeftTheApp();

  await phone.pressBack();
  await expect(phone).toHaveLeftTheApp();
});

test('back leaves the photo viewer for the gallery, and the gallery for the listing', async ({
  takePhone,
}) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.open('/listing-details?listingId=70000001');
  await phone.press('12 Photos');
  await phone.press('image-gallery-image-0');
  await expect(phone).toBeAt('Image Viewer');

  await phone.pressBack();
  await expect(phone).toBeAt('Listing Details Gallery');
  await phone.pressBack();
  await expect(phone).toBeAt('Listing Details');
});

test('back leads to the first page of a web view, and then off the screen', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.press('Account');
  await phone.press('Contact us');
  await phone.followLink('https://www.quarvo.example/terms/');

  await phone.pressBack();
  await expect(phone).toBeAt('Web View');
  await phone.pressBack();
  await expect(phone).toBeAt('Account');
});
