import { expect, TABLET, test } from './support';

const TABS = ['search', 'saved', 'prices', 'my home', 'account'];

test('the five tabs switch, and each keeps its place', async ({ app, page }) => {
  await app.open('/search-locations');
  await page.getByRole('textbox').fill('Oxf');

  for (const tab of [...TABS.slice(1), 'search']) {
    await app.byId(`${tab}-tab`).click();
    await expect(app.byId(`${tab}-tab`)).toHaveAttribute('aria-selected', 'true');
  }

  await expect(page.getByRole('textbox')).toHaveValue('Oxf');
});

test('the browser’s back and forward buttons follow the app’s screens', async ({ app, page }) => {
  await app.open('/');
  await expect(page).toHaveURL('/search-home');
  await app.byId('account-tab').click();
  await expect(page).toHaveURL('/account');

  await page.goBack();
  await expect(app.byId('search-tab')).toHaveAttribute('aria-selected', 'true');

  await page.goForward();
  await expect(app.byId('account-tab')).toHaveAttribute('aria-selected', 'true');
});

test('an address opens its screen with its tab below', async ({ app, page }) => {
  await app.open('/buyer-demand?uprn=1');
  await expect(app.byText('Full report')).toBeVisible();

  await app.byId('screen-header-back-button').click();

  await expect(app.byId('my home-tab')).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL('/my-home');
});

test('an address that cannot rebuild its screen opens the tab', async ({ app, page }) => {
  await app.open('/home-equity');

  await expect(app.byId('my home-tab')).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL('/my-home');
});

test.describe('on a tablet', () => {
  test.use({ viewport: TABLET });

  test('a tab’s label stands beside its icon', async ({ app }) => {
    await app.open('/');

    const icon = await app.byId('saved-tab').locator('svg').first().boundingBox();
    const label = await app.byId('saved-tab-label').boundingBox();
    expect(label!.x).toBeGreaterThanOrEqual(icon!.x + icon!.width);
  });
});
