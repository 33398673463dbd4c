import type { Page } from '@playwright/test';

import { LISTING_IDS } from '../demo/world/listings/named-listings';
import { expect, test } from './support';

async function openDemoPage(appPage: Page) {
  const demo = await appPage.context().newPage();
  await demo.goto('/demo');
  return demo;
}

test('an open app follows a change of account, and keeps nothing of the one before', async ({
  app,
  page,
}) => {
  const myHome = () => page.evaluate(() => localStorage.getItem('quarvo/default/apollo-my-home-uprn'));
  await app.open(`/listing-details?listingId=${LISTING_IDS.approximateSize}`, { account: 'owner' });
  await expect(app.button('un-save listing')).toHaveCount(2);
  expect(await myHome()).toContain('uprn');

  const demo = await openDemoPage(page);
  await demo.getByRole('button', { name: 'Sign in as newcomer' }).click();

  await expect(app.button('save listing')).toHaveCount(2);
  expect(await myHome()).toBeNull();
});

test('signing in from the demo page leads past the questions of the first run', async ({ app, page }) => {
  await app.open('/', { firstRun: true });
  await expect(page).toHaveURL(/privacy/);

  const demo = await openDemoPage(page);
  await demo.getByRole('button', { name: 'Sign in as owner' }).click();

  await expect(app.byText('My saved searches (3)')).toBeVisible();
});

test('an open app follows the theme, and its events are listed', async ({ app, page }) => {
  await app.open('/');
  const label = app.byId('search-tab-label');
  await expect(label).toHaveCSS('color', 'rgb(128, 70, 241)');

  const demo = await openDemoPage(page);
  await expect(demo.locator('#events').getByText('Viewed Page').first()).toBeVisible();
  await demo.locator('#theme').getByText('Dark').click();

  await expect(label).not.toHaveCSS('color', 'rgb(128, 70, 241)');
});
