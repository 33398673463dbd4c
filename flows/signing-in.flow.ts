import { AmplitudeFlag } from '@/services/flags/amplitude-flag';
import { DEMO_PASSCODE, DEMO_PASSWORD, REFUSED_EMAILS, WEAK_PASSWORD } from '../demo/world/accounts';
import { expect, test, type DemoApp } from './support';

const RESULTS = '/for-sale/property/oxford/';
const SIGN_IN = '/authentication?authenticationType=sign-in';

const firstCard = (app: DemoApp) => app.byId('search-result-listing-card-0');
const pressOnCard = (app: DemoApp, name: string) =>
  firstCard(app).getByRole('button', { name, exact: true }).press('Enter');
const field = (app: DemoApp, label: string) =>
  app.page.getByLabel(label, { exact: true }).filter({ visible: true });

async function askForPasscode(app: DemoApp, email: string) {
  await field(app, 'Email address').fill(email);
  await app.button('Send one-time passcode').click();
}

async function enterPasscode(app: DemoApp, passcode: string) {
  await field(app, 'Enter your one-time passcode').fill(passcode);
  await app.button('Continue').click();
}

test('a heart pressed while signed out is red after the passcode', async ({ app, page }) => {
  await app.open(RESULTS);
  await pressOnCard(app, 'save listing');
  await askForPasscode(app, 'newcomer@example.com');

  await enterPasscode(app, '000000');
  await expect(app.byText('That code is not right. Check it and try again.')).toBeVisible();
  // As it is copied from a mail.
  await enterPasscode(app, ` ${DEMO_PASSCODE.slice(0, 3)} ${DEMO_PASSCODE.slice(3)}`);

  await expect(page).toHaveURL(/for-sale\/property\/oxford/);
  await expect(app.button('un-save listing')).toHaveCount(1);
  expect(await app.eventNames()).toContain(`Your Quarvo passcode is ${DEMO_PASSCODE}`);
});

test('a home hidden while signed out stays hidden after Google, and after a restart', async ({
  app,
  page,
}) => {
  await app.open(RESULTS);
  await pressOnCard(app, 'Hide listing');
  await app.button('Sign in via Google').click();
  await app.button('Cancel').click();
  await app.button('Sign in via Google').click();

  const hidden = page.waitForResponse(
    (response) => response.request().postData()?.includes('HideListing') ?? false,
  );
  await app.button(/^Noah Bennett/).click();
  await expect(app.byText('Property hidden')).toBeVisible();
  await hidden;

  await page.reload();
  await expect(app.byText('Property hidden')).toBeVisible();
});

test('a heart that led to a registration is red, though questions came first', async ({ app, page }) => {
  await app.open(RESULTS);
  await pressOnCard(app, 'save listing');
  await askForPasscode(app, 'new@example.com');
  await enterPasscode(app, DEMO_PASSCODE);
  await expect(app.byText('Great, you have registered!')).toBeVisible();
  await app.button('Continue').click();

  await page.getByRole('tab', { name: 'Saved' }).click();
  await expect(app.button('un-save listing')).toHaveCount(1);
});

test('a new address is asked for its consents and its plans', async ({ app, page }) => {
  await app.open(SIGN_IN, { flags: { [AmplitudeFlag.MY_SITUATION]: 'on' } });
  await askForPasscode(app, 'new@example.com');
  await page.getByRole('checkbox', { name: /^I do not wish/ }).click();
  await enterPasscode(app, DEMO_PASSCODE);

  await app.button('Partner offers').click();
  await expect(app.byText('• Tern Broadband')).toBeVisible();
  await app.button('Continue').click();

  await page.getByRole('radio', { name: 'Rent a property' }).click();
  await app.button('Save and continue').click();
  await expect(page.getByRole('tab', { name: 'Saved' })).toBeVisible();
});

test('a weak password is replaced on the way in, and no password is left anywhere', async ({ app, page }) => {
  const printed: string[] = [];
  page.on('console', (line) => printed.push(line.text()));
  page.on('framenavigated', (frame) => printed.push(frame.url()));

  await app.open(RESULTS);
  await pressOnCard(app, 'save listing');
  await field(app, 'Email address').fill(REFUSED_EMAILS.weak);
  await app.button('Use password instead').click();
  await field(app, 'Password').fill(WEAK_PASSWORD);
  await app.button('Sign in').click();

  await field(app, 'Current password').fill(WEAK_PASSWORD);
  await field(app, 'New password').fill(DEMO_PASSWORD);
  await field(app, 'Confirm new password').fill(DEMO_PASSWORD);
  await app.button('Change password').click();
  await app.button('Sign in').click();

  await expect(field(app, 'Password')).toHaveValue('');
  await field(app, 'Password').fill(DEMO_PASSWORD);
  await page.keyboard.press('Enter');
  await expect(app.button('un-save listing')).toHaveCount(1);
  expect(JSON.stringify([printed, await app.events(), await app.storedText()])).not.toContain(DEMO_PASSWORD);
});

test('the complaint about a field does not move a button from under the mouse', async ({ app }) => {
  await app.open('/password-authentication?authenticationType=sign-in');
  await field(app, 'Email address').fill('nonsense');
  await app.button('Sign in').click({ position: { x: 100, y: 4 }, delay: 200 });

  await expect(app.byText('Please enter a valid email address')).toBeVisible();
  await expect(app.byText('Password required')).toBeVisible();
});

for (const name of ['save listing', 'Hide listing']) {
  test(`when the server has ended the session, "${name}" signs the user out and tells them`, async ({
    app,
    page,
  }) => {
    await app.open(RESULTS, { account: 'owner' });
    await expect(firstCard(app)).toBeVisible();
    // Any later answer tells the app, and the press is to be the one.
    await page.waitForLoadState('networkidle');
    const token = await app.endSession();

    await firstCard(app).getByRole('button', { name }).click();
    await expect(app).toHaveSaid('You have been signed out');
    await expect.poll(() => app.storedText()).not.toContain(token);

    await page.keyboard.press('Escape');
    await pressOnCard(app, 'save listing');
    await expect(page).toHaveURL(/authentication/);
  });
}

test('so does a press on My Home, and the same user finds what it has opened', async ({ app, page }) => {
  await app.open('/my-home', { account: 'owner' });
  await app.button('Choose your estimate').waitFor();
  await page.waitForLoadState('networkidle');
  await app.endSession();

  await app.button('Choose your estimate').click();
  await expect(app).toHaveSaid('You have been signed out');
  await app.signIn('owner@example.com');
  await expect(app.byText('Your selected estimate')).toBeVisible();
});
