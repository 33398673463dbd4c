/*
 * Checks that an open app follows what is done on the demo page in a second tab: account, theme
 * and notification permission. Both tabs belong to one browser context and so share storage, while
 * assertions on the app's tab wait for the change to arrive. The last test stands apart and
 * measures the agents' names inside their logo pictures.
 */
import type { Page } from '@playwright/test';

import { AmplitudeFlag } from '@/services/flags/amplitude-flag';
import { AGENTS } from '../demo/world/agents';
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
  // Reads the app's stored home straight from local storage, since leftovers of the earlier
  // account might not show on the screen.
  const myHome = () => page.evaluate(() => localStorage.getItem('quarvo/default/apollo-my-home-uprn'));
  await app.open(`/listing-details?listingId=${LISTING_IDS.approximateSize}`, { account: 'owner' });
  await expect(app.button('un-save listing')).toHaveCount(2);
  // Makes sure there is something to clear, or the null check after the change of account would
  // prove nothing.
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

  // Checks for a change away from the light colour, so the dark theme's own value can be altered
  // without touching this test.
  await expect(label).not.toHaveCSS('color', 'rgb(128, 70, 241)');
});

test('the demo page gives the notification permission, and shows what the app was told', async ({
  app,
  page,
}) => {
  const flags = { [AmplitudeFlag.NOTIFICATION_CENTRE]: 'treatment' };
  await app.open('/saved-search-notifications', { account: 'owner', flags });
  // Refusing first gives the demo page an answer to show, and gives "Allowed" something to
  // reverse.
  await page.getByRole('switch', { name: 'Push', checked: false }).first().click();
  await app.button("Don't allow").click();

  const permission = (await openDemoPage(page)).getByRole('group', { name: 'Notifications' });
  await expect(permission.getByRole('button', { pressed: true })).toHaveText('Refused');
  await permission.getByText('Allowed').click();

  await page.goto('/notification-preferences');
  await expect(app.byText('Saved search updates')).toBeVisible();
  await expect(app.byText('Open device settings')).toBeHidden();
});

test('the name of every agent fits the logo, in the fonts at hand', async ({ app, page }) => {
  // Agents can share a logo, and the set has each picture fetched and measured once.
  const names = [...new Set(AGENTS.map(({ logo }) => logo))];
  // The page must be on the app's origin for the relative image addresses to resolve; its content
  // is replaced below.
  await app.open('/health');
  const cut = await page.evaluate(async (logos) => {
    const ROUND_CORNER = 8;
    const answers = await Promise.all(logos.map((logo) => fetch(`/images/${logo}`)));
    // The pictures are put into the document as markup, because text inside an `img` element could
    // not be measured with `getBBox`.
    document.body.innerHTML = (await Promise.all(answers.map((answer) => answer.text()))).join('');
    const words = [...document.querySelectorAll('text')];
    return words.flatMap((text) => {
      const { x, width } = text.getBBox();
      // Keeps 8 units free at the right edge. In a picture 100 wide, text from 10 with a width of
      // 80 ends at 90 and fits within 92, while a width of 85 ends at 95 and is reported.
      const room = text.ownerSVGElement!.viewBox.baseVal.width - ROUND_CORNER;
      return x + width < room ? [] : [text.textContent];
    });
  }, names);
  expect(cut).toEqual([]);
});
