/*
 * Browser tests that save and hide homes from the Oxford results. They mostly act on the first
 * card, then check the page at once and again after a reload, a failure or a return to the app.
 * Where a later step needs the server to have taken a change, the test starts listening before the
 * press and awaits the answer afterwards. Failures are brought about with switches named after the
 * operation. The remaining tests cover a visitor who is signed out and the use of a card by
 * keyboard.
 */
import type { Locator } from '@playwright/test';

import { expect, test, type DemoApp } from './support';

const RESULTS = '/for-sale/property/oxford/';

const firstCard = (app: DemoApp) => app.byId('search-result-listing-card-0');
/**
 * Without exact, 'save listing' would also match 'un-save listing', as names match by substring.
 * For a pattern, exact has no effect.
 */
const buttonOf = (card: Locator, name: string | RegExp) => card.getByRole('button', { name, exact: true });

/** Call it before the press that sends the operation. */
const answerTo = (app: DemoApp, operationName: string) =>
  app.page.waitForResponse((response) => {
    const request = response.request();
    // The address is tested first because postDataJSON throws on a body that is not JSON. It gives
    // null when there is no body, hence the optional chaining.
    return request.url().includes('/graphql') && request.postDataJSON()?.operationName === operationName;
  });

test('a saved home is still saved after a reload, until it is un-saved', async ({ app, page }) => {
  await app.open(RESULTS, { account: 'newcomer' });
  const card = firstCard(app);

  await buttonOf(card, 'save listing').click();
  // Counted over the whole page, so this also shows that no second home was marked as saved.
  await expect(app.button('un-save listing')).toHaveCount(1);

  await page.reload();
  await buttonOf(card, 'un-save listing').click();
  await expect(buttonOf(card, 'save listing')).toBeVisible();

  await page.reload();
  await expect(buttonOf(card, 'save listing')).toBeVisible();
});

test('a failed save says so and changes nothing', async ({ app }) => {
  await app.open(RESULTS, { account: 'newcomer', switches: { favouriteListing: 'failing' } });

  await buttonOf(firstCard(app), 'save listing').click();
  await expect(app).toHaveSaid('Something went wrong');
  // Checked only after the message, since before the server's answer a count of zero would prove
  // nothing.
  await expect(app.button('un-save listing')).toHaveCount(0);
});

test('a hidden home keeps its reason, survives a reload and can be brought back', async ({ app, page }) => {
  await app.open(RESULTS, { account: 'newcomer' });
  const overpriced = page.getByRole('radio', { name: "It's overpriced" });

  const hidden = answerTo(app, 'HideListing');
  await buttonOf(firstCard(app), 'Hide listing').click();
  await hidden;
  await overpriced.click();
  await app.button('Submit').click();
  await expect(overpriced).toBeHidden();

  await app.button('Tell us why').click();
  await expect(overpriced).toBeChecked();

  await page.reload();
  await expect(app.byText('Property hidden')).toBeVisible();
  await expect(firstCard(app)).toBeHidden();

  // Listening starts before the press, but the card is checked first and the answer awaited after
  // it. The reload further down could otherwise cut the request off.
  const unhidden = answerTo(app, 'UnhideListing');
  // The second half of the double tap must not open the home that appears under it.
  await app.button('Unhide').dblclick();
  await expect(firstCard(app)).toBeVisible();
  await unhidden;

  const listed = answerTo(app, 'AllHiddenListingIds');
  await page.reload();
  // Reads the server's own list, so an empty array shows that the home is no longer hidden there,
  // and not just on this page.
  expect((await (await listed).json()).data.allHiddenListingIds.hiddenListingIds).toEqual([]);
});

test('a home that the server cannot hide comes back, with a message', async ({ app }) => {
  await app.open(RESULTS, { account: 'newcomer', switches: { HideListing: 'failing' } });

  await buttonOf(firstCard(app), 'Hide listing').click();
  // The form for the reason opens before the failure is known. Once the message has come, both the
  // form and the hidden state have to be gone.
  await expect(app.byText('Select reason')).toBeVisible();
  await expect(app).toHaveSaid('Something went wrong');
  await expect(app.byText('Property hidden')).toBeHidden();
  await expect(app.byText('Select reason')).toBeHidden();
  await expect(firstCard(app)).toBeVisible();
});

test('what was hidden, brought back and saved on another device is so here, on returning to the app', async ({
  app,
  page,
  browser,
}) => {
  await app.open(RESULTS, { account: 'newcomer' });
  const hidden = answerTo(app, 'HideListing');
  await buttonOf(firstCard(app), 'Hide listing').click();
  await hidden;
  await app.button('Submit').click();
  await expect(app.byText('Property hidden')).toBeVisible();

  // Copies cookies and local storage, so the second context acts for the same account but shares
  // no memory with the first page.
  const otherDevice = await browser.newContext({ storageState: await page.context().storageState() });
  const other = await otherDevice.newPage();
  const press = async (button: Locator, operationName: string) => {
    const answer = other.waitForResponse(
      (response) => response.request().postDataJSON()?.operationName === operationName,
    );
    await button.click();
    await answer;
  };
  await other.goto(new URL('/hidden-listings', page.url()).href);
  await press(other.getByRole('button', { name: 'Unhide listing', exact: true }), 'UnhideListing');
  await other.goto(page.url());
  // A list that recycles its rows does not keep them in order.
  const card = other.getByTestId('search-result-listing-card-0');
  await press(buttonOf(card, 'save listing'), 'favouriteListing');
  await otherDevice.close();

  // The first page is not reloaded, so it has to learn of both changes by itself on return.
  await app.leaveFor(1);
  await expect(app.byText('Property hidden')).toBeHidden();
  await expect(buttonOf(firstCard(app), 'un-save listing')).toBeVisible();
});

for (const name of ['save listing', 'Hide listing']) {
  test(`signed out, "${name}" leads to the sign-in`, async ({ app, page }) => {
    await app.open(RESULTS);

    await buttonOf(firstCard(app), name).click();
    await expect(page).toHaveURL(/authentication/);
  });
}

test('a card opens from the keyboard, and holds no button inside another', async ({ app, page }) => {
  await app.open(RESULTS);
  const card = firstCard(app);
  await expect(card).toBeVisible();
  await expect(card.getByRole('button').getByRole('button')).toHaveCount(0);

  // Tab moves on from the focused button, so this also fixes the order: the button that opens the
  // home comes right after the one that hides it.
  await buttonOf(card, 'Hide listing').focus();
  await page.keyboard.press('Tab');
  await expect(buttonOf(card, /^£[\d,]+, .+ for sale, .+, \d bedrooms/)).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/details/);
});
