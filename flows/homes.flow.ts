import type { Browser, Page } from '@playwright/test';

import { UPRNS } from '../demo/world/sold-homes';
import { expect, test, type DemoApp } from './support';

const PRICES = '/house-prices';
const MORTGAGE_TAB = '/my-home?initialTab=Mortgage+%26+Equity';

const HOME = `query home($uprn: String) { property(uprn: $uprn) { trackedProperty {
  isTracked relationship permissions { ids }
  equity { estimatedPrice outstandingMortgage securedLoan hasMortgage }
} } }`;

/** What the server holds of a home for the user of this page. */
const readHome = (page: Page, uprn: string) =>
  page.evaluate(
    async ([query, id]) => {
      const session = JSON.parse(localStorage.getItem('quarvo/session/quarvopsid')!);
      const headers = { 'content-type': 'application/json', 'x-quarvo-psid': session };
      const body = JSON.stringify({ query, operationName: 'home', variables: { uprn: id } });
      const answer = await fetch('/graphql', { method: 'POST', headers, body });
      return (await answer.json()).data.property.trackedProperty;
    },
    [HOME, uprn] as const,
  );

/** Keeps back the answers to an operation, which the server has carried out, until they are let go. */
async function holdAnswers({ page }: DemoApp, operation: string) {
  let letGo = () => {};
  const isLetGo = new Promise<void>((resolve) => (letGo = resolve));
  await page.route('**/graphql', async (route) => {
    if (route.request().postDataJSON()?.operationName !== operation) return route.fallback();
    const response = await route.fetch();
    await isLetGo;
    await route.fulfill({ response });
  });
  return letGo;
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const link = (page: Page, name: string) => page.getByRole('link', { name, exact: true });
const field = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });
const cardOf = (page: Page, text: string) =>
  page.getByTestId('property-card').filter({ hasText: text, visible: true });

async function chooseHome(page: Page, address: RegExp) {
  await button(page, /^Property switcher/).click();
  await page.getByRole('radio', { name: address }).click();
}

test('alerts that are stored late leave My Home on the home that is being read', async ({ app, page }) => {
  const switcher = app.button(/^Property switcher/);
  await app.open(PRICES, { account: 'landlord' });
  const letGo = await holdAnswers(app, 'saveTrackedProperty');
  await cardOf(page, '4 Ferry Road').getByTestId('property-actions-alert-button').click();
  await page.getByRole('switch', { name: 'Email notifications' }).click();
  await app.button('Save my preferences').click();
  await app.button('Close').click();
  await app.byId('my home-tab').click();
  await expect(switcher).toContainText('33 Cranham Street');

  letGo();
  await expect(app).toHaveSaid('Property alerts updated');
  await app.tab('Mortgage & Equity').click();
  await link(page, 'Set mortgage reminder').click();
  await app.button('My deal has already ended').click();
  await expect(switcher).toContainText('33 Cranham Street');
  expect((await readHome(page, UPRNS.rentedTerrace)).equity).toMatchObject({ hasMortgage: true });
  expect((await readHome(page, UPRNS.cottage)).equity).toBeNull();
});

test('equity and a mortgage that are stored late stay with their home', async ({ app, page }) => {
  await app.open(MORTGAGE_TAB, { account: 'landlord' });
  const letEquityGo = await holdAnswers(app, 'createOrUpdateUserEquity');
  const letMortgageGo = await holdAnswers(app, 'createOrUpdateUserMortgageData');
  await link(page, 'Work out my equity').click();
  await app.button('Get started').click();
  await field(page, 'Estimated home value').fill('400000');
  await field(page, 'Remaining mortgage amount').fill('300000');
  await app.button('Work out my equity').click();
  await app.button('Close').click();
  await app.button('Go back').click();

  await chooseHome(page, /4 Ferry Road/);
  await link(page, 'Work out my equity').click();
  await expect(app.button('Get started')).toBeVisible();
  letEquityGo();
  await expect.poll(async () => (await readHome(page, UPRNS.rentedTerrace)).equity).not.toBeNull();
  await page.waitForTimeout(1000);
  await app.button('Get started').click();
  await expect(field(page, 'Estimated home value')).toHaveValue('0');
  await app.button('Close').click();
  await app.button('Go back').click();

  await link(page, 'Set mortgage reminder').click();
  await app.button('My deal has already ended').click();
  await app.button('Go back').click();
  await chooseHome(page, /33 Cranham Street/);
  await expect(app.byId('my-equity')).toContainText('£100k');
  await link(page, 'Set mortgage reminder').click();
  letMortgageGo();
  await expect(app).toHaveSaid('Deal end date added');
  await expect(app.button('My deal has already ended')).toBeVisible();
  expect((await readHome(page, UPRNS.rentedTerrace)).equity.hasMortgage).toBeNull();
});

async function openOtherDevice(page: Page, browser: Browser) {
  const device = await browser.newContext({ storageState: await page.context().storageState() });
  const other = await device.newPage();
  await other.goto(page.url());
  return other;
}

test('a new relationship keeps the alerts as another device has left them', async ({
  app,
  page,
  browser,
}) => {
  await app.open(PRICES, { account: 'owner' });
  await expect(cardOf(page, 'HOMEOWNER')).toBeVisible();

  const other = await openOtherDevice(page, browser);
  await cardOf(other, 'HOMEOWNER').getByTestId('property-actions-alert-button').click();
  await other.getByRole('switch', { name: 'Email notifications' }).click();
  await button(other, 'Save my preferences').click();
  const pushOnly = { permissions: { ids: ['3', '4'] } };
  await expect.poll(() => readHome(page, UPRNS.familySemi)).toMatchObject(pushOnly);

  await cardOf(page, 'HOMEOWNER').getByTestId('property-actions-button').click();
  await app.byText("I'm the homeowner").click();
  await app.choose("I'm the landlord");
  await expect(app).toHaveSaid('Property relationship updated');
  expect(await readHome(page, UPRNS.familySemi)).toMatchObject({ ...pushOnly, relationship: 'LANDLORD' });
});

test('a new home value keeps the mortgage that another device has stored', async ({ app, page, browser }) => {
  await app.open(MORTGAGE_TAB, { account: 'owner' });
  const other = await openOtherDevice(page, browser);
  for (const device of [page, other]) {
    await link(device, 'Edit equity').click();
    await button(device, 'Edit my finances').click();
    await expect(field(device, 'Remaining mortgage amount')).toHaveValue('325,000');
  }
  await field(other, 'Remaining mortgage amount').fill('300000');
  await button(other, 'Work out my equity').click();
  await expect(other.getByText('33% equity')).toBeVisible();

  await field(page, 'Estimated home value').fill('500000');
  await app.button('Work out my equity').click();
  await expect(app.byId('equity-chart')).toContainText('40% equity£200k');
});
