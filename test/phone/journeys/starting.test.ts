import { AmplitudeFlag, FLAG_SWITCH_VALUES } from '@/services/flags/amplitude-flag';

import { DEMO_PASSCODE } from '../../../demo/world/accounts';
import { expect, test } from '../support';

test('a fresh install leads through consent and onboarding; the next start goes straight home', async ({
  takePhone,
}) => {
  const phone = await takePhone({ firstRun: true });
  await phone.launch();
  await phone.press('Accept all');
  await expect(phone).toShow('Hello, homeowner');
  await phone.press('Skip');
  await expect(phone).toShow('Find your next home');

  await phone.launch();
  await expect(phone).toBeAt('Search Home');
});

test('whoever signs in by passcode is still known after a restart', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.press('Sign in');
  await phone.type('Email address', 'owner@example.com');
  await phone.press('Send one-time passcode');
  await phone.type('Enter your one-time passcode', DEMO_PASSCODE);
  await phone.press('Continue');
  await expect(phone).toBeAt('Search Home');

  await phone.launch();
  await phone.press('Account');
  await expect(phone).toShow('owner@example.com');
});

test('a sign-out holds after a restart, and the next user is not taken for the last', async ({
  takePhone,
}) => {
  const phone = await takePhone({ account: 'owner' });
  await phone.launch();
  await phone.press('Account');
  await phone.press('Sign out');
  await expect(phone).toShow('Sign in');
  await phone.launch();
  await phone.press('Account');
  await phone.press('Sign in');
  await phone.type('Email address', 'newcomer@example.com');
  await phone.press('Send one-time passcode');
  await phone.type('Enter your one-time passcode', DEMO_PASSCODE);
  await phone.press('Continue');
  await expect(phone).toShow('newcomer@example.com');
});

test('a passcode can be typed after Android has ended the app, and the heart is then red', async ({
  takePhone,
}) => {
  // Who comes by a link has not seen the onboarding.
  const phone = await takePhone({ firstRun: true });
  await phone.launch({ link: 'https://quarvo.example/for-sale/details/70000001/' });
  await phone.press('Accept all');
  await phone.press('Save');
  await phone.type('Email address', 'owner@example.com');
  await phone.press('Send one-time passcode');
  await expect(phone).toShow('Enter your one-time passcode');

  // A link wins, and the passcode waits.
  await phone.restore({ link: 'https://quarvo.example/for-sale/houses/oxford/' });
  await expect(phone).toBeAt('Search Results');
  for (const start of [() => phone.restore(), () => phone.launch()]) {
    await start();
    await expect(phone).toShow('owner@example.com');
  }
  await phone.type('Enter your one-time passcode', DEMO_PASSCODE);
  await phone.press('Continue');
  await expect(phone).toBeAt('Search Home');

  await phone.open('/listing-details?listingId=70000001');
  await expect(phone).toShow('Saved');
});

test('a passcode that is no longer wanted is not asked for again', async ({ takePhone }) => {
  const phone = await takePhone();
  await phone.launch();
  await phone.press('Sign in');
  await phone.type('Email address', 'owner@example.com');
  await phone.press('Send one-time passcode');
  await expect(phone).toShow('Enter your one-time passcode');

  // Android may also close the app's window alone.
  await phone.renewWindow();
  await expect(phone).toShow('Enter your one-time passcode');
  await phone.pressBack();
  await expect(phone).toBeAt('Search Home');
  await phone.restore();
  await expect(phone).toBeAt('Search Home');
});

test('the demo server is internet enough, whatever Android says', async ({ takePhone }) => {
  const phone = await takePhone({ hasInternet: false });
  await phone.launch();
  await expect(phone).toBeAt('Search Home');

  await phone.press('Account');
  phone.app.reportNetwork();
  await phone.settle();
  await expect(phone).not.toShow('No internet connection');
});

test('flags and remote settings of the demo server reach a debug build', async ({ takePhone }) => {
  const flagged = await takePhone({
    flags: { [AmplitudeFlag.DARK_MODE]: FLAG_SWITCH_VALUES[AmplitudeFlag.DARK_MODE] },
  });
  await flagged.launch();
  await flagged.press('Account');
  await expect(flagged).toShow('Appearance');

  const outdated = await takePhone({ remoteConfig: { minimum_app_version: '"99.0.0"' } });
  await outdated.launch();
  await expect(outdated).toShow('Update now');
});
