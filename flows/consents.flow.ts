/*
 * Checks that consent choices made on one device survive what another device does with an outdated
 * view of them. The tests act in the app's page and in a second browser context with the same
 * session, then ask the server directly what it holds. Comparing with the server rather than the
 * screen shows whether a request overwrote more than the user changed.
 */
import type { Browser, Page, Response } from '@playwright/test';

import { LISTING_IDS } from '../demo/world/listings/named-listings';
import { expect, test, type DemoApp } from './support';

const PREFERENCES = '/marketing-preferences-settings';
const QUERY = `query consents { user { hasOptedOutOfFirstParty emailPreferences { name selected } } }`;

/** What the server holds for the user of this page. */
async function readConsents(page: Page) {
  // The query runs inside the page, because the session id it sends lies in that page's local
  // storage. The header thus asks for the same user as the app.
  const user = await page.evaluate(async (query) => {
    const headers = {
      'content-type': 'application/json',
      'x-quarvo-psid': JSON.parse(localStorage.getItem('quarvo/session/quarvopsid')!),
    };
    const answer = await fetch('/graphql', { method: 'POST', headers, body: JSON.stringify({ query }) });
    return (await answer.json()).data.user;
  }, QUERY);
  const wanted = user.emailPreferences.filter(({ selected }: { selected: boolean }) => selected);
  return {
    wanted: wanted.map(({ name }: { name: string }) => name),
    hasOptedOut: user.hasOptedOutOfFirstParty as boolean,
  };
}

/** Another device of the same user. */
async function openOtherDevice(browser: Browser, { page }: DemoApp, address: string) {
  // Starts with a copy of the cookies and local storage, so it has the same session, but later
  // changes to storage on one side do not show on the other.
  const device = await browser.newContext({ storageState: await page.context().storageState() });
  const other = await device.newPage();
  await other.goto(new URL(address, page.url()).href);
  return other;
}

/**
 * `postDataJSON()` gives null for requests without a body, such as pictures, and these simply do
 * not match.
 */
const isOperation = (name: string) => (response: Response) =>
  response.request().postDataJSON()?.operationName === name;

/**
 * Starts listening before the click, or a quick answer would be missed. Returning after the answer
 * means that the next `readConsents` sees the outcome, be it stored or refused.
 */
async function press(page: Page, role: 'button' | 'checkbox', name: string | RegExp) {
  const stored = page.waitForResponse(isOperation('updateUserConsents'));
  await page.getByRole(role, { name }).click();
  await stored;
}

test('a box of the marketing preferences changes nothing that was changed elsewhere', async ({
  app,
  page,
  browser,
}) => {
  await app.open(PREFERENCES, { account: 'owner' });
  await press(page, 'checkbox', 'Partner offers');
  expect((await readConsents(page)).wanted).toEqual(['email_newsletter', 'email_offers']);

  const other = await openOtherDevice(browser, app, PREFERENCES);
  await press(other, 'button', 'Unsubscribe from all of the above');
  expect((await readConsents(page)).wanted).toEqual([]);

  // This page still dates from before the unsubscribing. If it sent all its boxes instead of the
  // one pressed, the newsletter and the offers would come back.
  await press(page, 'checkbox', 'New homes offers');
  expect((await readConsents(page)).wanted).toEqual(['email_new_homes_offers']);

  await app.leaveFor(0);
  await expect(page.getByRole('checkbox', { name: 'Quarvo news' })).not.toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'New homes offers' })).toBeChecked();
});

async function fillIn(page: Page) {
  await page.getByLabel('Phone number').fill('07700 900123');
  await page.getByLabel('Current postcode').fill('OX2 6RJ');
  await page.getByLabel('Your situation').selectOption({ label: 'I am a first-time buyer' });
}

const listing = `/listing-details?listingId=${LISTING_IDS.withEverything}`;
const openForm = (on: Page) => on.getByTestId('listing-details-screen-agent-email-button').click();
const box = (on: Page) => on.getByRole('checkbox', { name: /^I do not wish/ });

/**
 * The keys end up in the test titles, and each function gets the other device's page and must
 * leave the user opted out.
 */
const WAYS_TO_OPT_OUT = {
  async 'an enquiry'(on: Page) {
    await on.goto(listing);
    await openForm(on);
    await fillIn(on);
    await box(on).click();
    await press(on, 'button', 'Send enquiry');
  },
  async 'the settings'(on: Page) {
    await on.goto(PREFERENCES);
    await press(on, 'button', 'Unsubscribe from all of the above');
  },
};

for (const [place, optOut] of Object.entries(WAYS_TO_OPT_OUT)) {
  test(`an enquiry leaves an opt-out alone that was made elsewhere, in ${place}`, async ({
    app,
    page,
    browser,
  }) => {
    await app.open(listing, { account: 'newcomer' });
    await openForm(page);
    await fillIn(page);
    // The form must be open with its opt-out box before the other device acts, so that it is sent
    // with outdated knowledge.
    await expect(box(page)).toBeVisible();

    await optOut(await openOtherDevice(browser, app, '/account'));
    expect((await readConsents(page)).hasOptedOut).toBe(true);

    // Sending the enquiry makes the app fetch the user again; the test waits for that answer, as
    // it could prompt the app to write consents of its own.
    const asked = page.waitForResponse(isOperation('fetchUser'));
    await app.button('Send enquiry').click();
    await asked;
    await expect(app.byText('Your email has been sent!')).toBeVisible();
    // Whatever the app makes of that answer would be sent by now.
    await page.waitForTimeout(1000);
    expect((await readConsents(page)).hasOptedOut).toBe(true);

    // Opened afresh, the form no longer offers the box to a user who has opted out. The button is
    // awaited first, as a box is also hidden while the form is loading.
    await page.goto(listing);
    await openForm(page);
    await expect(app.button('Send enquiry')).toBeVisible();
    await expect(box(page)).toBeHidden();
  });
}

// The refusal is switched on after the form is filled in and off again before the app is reopened,
// so the opt-out can reach the server only by a later attempt.
test('an opt-out that the server refuses is stored once the app is opened again', async ({ app, page }) => {
  await app.open(listing, { account: 'newcomer' });
  await openForm(page);
  await fillIn(page);
  await box(page).click();
  await app.set({ switches: { updateUserConsents: 'refused' } });
  await press(page, 'button', 'Send enquiry');

  await page.goto('/health');
  await app.set({ switches: { updateUserConsents: null } });
  // Confirms that the refusal held. Otherwise the last check could pass without anything having
  // been sent again.
  expect((await readConsents(page)).hasOptedOut).toBe(false);
  await page.goto('/account');
  await expect.poll(async () => (await readConsents(page)).hasOptedOut).toBe(true);
});
