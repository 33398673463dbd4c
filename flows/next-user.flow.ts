/*
 * Checks what passes from one user to the next when a session ends, by signing out or by being
 * ended from outside while a screen is open. The first tests look at the screens and at the stored
 * text, also with a slow or absent network. The later ones end the session under an open form and
 * then press a button, so that the press leads into signing in, as another user or as the same
 * one.
 */
import { sample } from '../demo/control/guide/chapter';
import { UPRNS } from '../demo/world/sold-homes';
import { expect, openSender, test, type DemoApp } from './support';

/**
 * Goes through four tabs and expects the invitation that a signed-out visitor sees on each. It
 * finishes on My Home, so callers must choose their next tab themselves.
 */
async function expectNobody(app: DemoApp) {
  await app.tab('Search').click();
  await expect(app.byText('Personalise your experience')).toBeVisible();
  await app.tab('Saved').click();
  await expect(app.byText('Save your favourites')).toBeVisible();
  await app.tab('Prices').click();
  await expect(app.byText('Research house prices')).toBeVisible();
  await app.tab('My Home').click();
  await expect(app.button("See my home's value")).toBeVisible();
}

test('after a sign-out nothing of the user is left, and the next one finds their own', async ({ app }) => {
  // The tabs are visited while signed in, so that there is loaded data on each which could be left
  // behind.
  await app.open('/search-home', { account: 'owner' });
  await expect(app.byText('Family homes in Oxford')).toBeVisible();
  await app.tab('Saved').click();
  await expect(app.button('un-save listing').first()).toBeVisible();
  await app.tab('Prices').click();
  await expect(app.byText('Tracked properties')).toBeVisible();
  await app.tab('My Home').click();
  await expect(app.button(/^Property switcher/)).toBeVisible();

  await app.tab('Account').click();
  await app.button('Sign out').click();
  await expect(app.button('Sign in')).toBeVisible();
  await expectNobody(app);
  expect(await app.storedText()).not.toMatch(/owner@example\.com|Olivia/);

  await app.tab('Account').click();
  await app.button('Sign in').click();
  await app.signIn('homeowner@example.com');
  await app.button('Allow').click();
  await expect(app.byText('homeowner@example.com')).toBeVisible();
  await app.tab('Search').click();
  await expect(app.byText('Our next home')).toBeVisible();
  // Checked after the new user's own search has appeared, so an empty list cannot satisfy it.
  await expect(app.byText('Family homes in Oxford')).toBeHidden();
  await app.tab('Saved').click();
  await expect(app.byText('Save your favourites')).toBeVisible();
  await app.tab('My Home').click();
  await expect(app.button(/^Property switcher/)).toBeVisible();
});

test('a sign-out holds although the line is slow and the app is closed at once', async ({ app, page }) => {
  // The stored value is a JSON string that itself holds JSON. Its amount is easy to find in the
  // stored text, where it must be gone after the sign-out.
  const repayment = { 'quarvo/default/repayment-data-1': '"{\\"mortgageAmount\\":\\"271828\\"}"' };
  await app.open('/account', { account: 'owner', storage: repayment });
  await expect(app.button('Sign out')).toBeVisible();
  // Slowed down once the account page is ready, so the delay falls on the sign-out and not on the
  // loading.
  await app.set({ switches: { '*': 'slow', push: 'slow' } });

  await app.button('Sign out').click();
  // The short limit shows that the screen does not wait for the slow answers.
  await expect(app.button('Sign in')).toBeVisible({ timeout: 3000 });
  await app.set({ switches: { '*': null, push: null } });
  await page.reload();
  await expect(app.button('Sign in')).toBeVisible();
  expect(await app.storedText()).not.toContain('271828');
  // This key marks a sign-out that the server has yet to hear of, so its disappearance shows that
  // the message got through. It is polled because that happens after the reload.
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage).join()))
    .not.toContain('ended-sessions');
});

test('a sign-out without a network holds after a restart, and the server hears of it later', async ({
  app,
  page,
}) => {
  await app.open('/account', { account: 'owner' });
  await expect(app.button('Sign out')).toBeVisible();
  await app.set({ switches: { '*': 'unreachable' } });
  // Imitates the user returning to the window, after which the app is expected to notice that the
  // network is gone.
  await page.evaluate(() => window.dispatchEvent(new Event('focus')));
  await expect(app.byText('No internet connection')).toBeVisible();
  await app.button('Sign out').click();
  // The sign-in button is not expected until the network is back, so here the test looks for the
  // absence of the old one.
  await expect(app.button('Sign out')).toBeHidden();

  const storedKeys = () => page.evaluate(() => Object.keys(localStorage).join());
  await page.reload();
  await expect(app.byText('No internet connection')).toBeVisible();
  await expect(app.button('Sign out')).toBeHidden();
  expect(await storedKeys()).toContain('ended-sessions');

  await app.set({ switches: { '*': null } });
  await expect(app.button('Sign in')).toBeVisible();
  await expect.poll(storedKeys).not.toContain('ended-sessions');
});

test('a home that somebody was adding when their session ended is not added for the next user', async ({
  app,
  page,
}) => {
  await app.open(sample('add-my-home'), { account: 'owner' });
  // The form must have loaded for the owner before the session ends, or there would be nothing
  // half done to carry over.
  await app.button('Add My Home').waitFor();
  await app.endSession();

  await app.button('Add My Home').click();
  await app.signIn('newcomer@example.com');
  // The newcomer lands on the search page, and My Home below still invites them to add a home, so
  // the owner's pending one was dropped.
  await expect(page).toHaveURL('/search-home');
  await app.tab('My Home').click();
  await expect(app.button("See my home's value")).toBeVisible();
});

test('a form that somebody left when their session ended is closed for the next user, whose heart counts', async ({
  app,
  page,
}) => {
  await app.open(`/mortgage-reminders?uprn=${UPRNS.familySemi}`, { account: 'owner' });
  await app.button('My deal has already ended').waitFor();
  // With no request still under way, the press below is the first thing to meet the ended session.
  await page.waitForLoadState('networkidle');
  await app.endSession();
  await app.button('My deal has already ended').click();
  await app.button('Close').click();

  const sender = await openSender(app, 'Running');
  await sender.press('Send an alert');
  // The heart is pressed while nobody is signed in. It must survive the sign-in and give exactly
  // one saved listing.
  await app.button('save listing').first().click();
  await app.signIn('newcomer@example.com');
  await expect(app.button("See my home's value")).toBeVisible();
  await app.tab('Saved').click();
  await expect(app.button('un-save listing')).toHaveCount(1);
});

test('whoever signs in again finds the home that they had chosen, and its options open', async ({
  app,
  page,
}) => {
  await app.open('/my-home', { account: 'landlord' });
  await app.button(/^Property switcher/).click();
  await app.byText(/^18 Divinity Road/).click();
  await app.button('Actions').click();
  await page.waitForLoadState('networkidle');
  await app.endSession();

  await app.byText('Remove property from My Home').click();
  await app.signIn('landlord@example.com');
  // The first press was used up by the sign-in. Pressing again without reopening the options or
  // choosing a home shows that both were kept, and the checks below confirm that Divinity Road was
  // the one removed.
  await app.byText('Remove property from My Home').click();
  await expect(app).toHaveSaid('Property removed');
  await app.button(/^Property switcher/).click();
  await expect(app.byText(/^33 Cranham Street/)).toBeVisible();
  await expect(app.byText(/^18 Divinity Road/)).toBeHidden();
});
