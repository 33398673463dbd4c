import { expect, test } from '../support';

// What the app asks of Android only once the user wants it.

test('the share button opens Android’s sheet, and "Call" the dialler', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.open('/listing-details?listingId=70000001');
  await phone.press('Share');
  expect(phone.app.calls).toContain('ShareModule.share');
  await phone.press('Call');
  await expect.poll(() => phone.app.calls).toContain('IntentAndroid.openURL');
});

test('a search starts from where the phone is', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.open('/search-locations');
  await phone.press('Use current location');
  await expect(phone).toBeAt('Search Filters');
});

test('a page on the web can’t ask where the phone is', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.press('Account');
  await phone.press('Contact us');
  const { props } = await phone.find('Web View');
  expect(props).toMatchObject({ geolocationEnabled: false });
});

test('the id that support asks for is copied', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.open('/account');
  for (let presses = 0; presses < 10; presses++) await phone.press('account-screen-version-logo');
  await phone.press('Copy anonymous ID');
  await expect(phone).toShow('Copied!');
});
