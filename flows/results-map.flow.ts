import type { Page } from '@playwright/test';

import { AmplitudeFlag } from '@/services/flags/amplitude-flag';
import { expect, test, type DemoApp } from './support';

const OXFORD = '/for-sale/property/oxford/';

/** Ground without pins or controls. */
const FREE_SPOT = { x: 330, y: 230 };

const count = (app: DemoApp) => app.byId('results-count-pill');
const cards = (app: DemoApp) => app.byId('property-mini-card-container');

/** The paths of the searches that the app sends from now on. */
function watchSearches(page: Page) {
  const paths: string[] = [];
  page.on('request', (request) => {
    const [, path] = /"searchListingsApp".*?"path":"(.*?)"/.exec(request.postData() ?? '') ?? [];
    if (path) paths.push(path);
  });
  return paths;
}

async function openMap(app: DemoApp, ...opening: Parameters<DemoApp['open']>) {
  await app.open(...opening);
  await app.button('Map view').click();
  await expect(count(app)).toHaveText(/^(\d+) of \1$/);
  await expect(app.byId('cluster-pin').first()).toBeVisible();
}

async function dragByMouse(page: Page, from: { x: number; y: number }, to: { x: number; y: number }) {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(to.x, to.y, { steps: 8 });
  // Or the map would glide on.
  await page.waitForTimeout(150);
  await page.mouse.up();
}

test('list, map, pin, card, listing and back again: one list, and one search for each view', async ({
  app,
  page,
}) => {
  await openMap(app, OXFORD);
  const searches = watchSearches(page);

  await app.byId('cluster-pin').filter({ hasText: '3' }).click();
  await expect(cards(app)).toHaveCount(3);
  await dragByMouse(page, { x: 300, y: 720 }, { x: 10, y: 720 });
  await expect(cards(app).nth(1)).toBeInViewport({ ratio: 1 });

  await page.getByRole('button', { name: /^£/ }).and(app.byId('marker-pin')).first().press('Enter');
  await expect(cards(app)).toHaveCount(1);
  await cards(app).click();
  await expect(page).toHaveURL(/listing-details/);

  await page.goBack();
  await expect(app.byId('cluster-pin').first()).toBeVisible();
  await app.button('List view').click();
  await expect(app.byId('total-results')).toHaveText('130 results');
  await expect(page.getByTestId('search-results-screen')).toHaveCount(1);
  expect(searches.filter((path) => path.includes('pn=1'))).toEqual([]);
});

test('finger, mouse and wheel each search the area, which outlasts the list, the filters and a reload', async ({
  app,
  page,
}) => {
  await openMap(app, `${OXFORD}?beds_min=1&results_sort=lowest_price`);
  const searches = watchSearches(page);
  const expectSearches = (number: number) => expect.poll(() => searches).toHaveLength(number);

  await app.swipe(FREE_SPOT, { x: 270, y: 230 });
  await expectSearches(1);
  const cluster = (await app.byId('cluster-pin').first().boundingBox())!;
  await dragByMouse(page, cluster, { x: 190, y: 380 });
  await expectSearches(2);

  await page.mouse.move(200, 420);
  await page.mouse.wheel(0, -600);
  await expect(
    app
      .byId('marker-pin')
      .filter({ hasText: /^£\d+k$/ })
      .first(),
  ).toBeVisible();
  await expectSearches(3);
  expect(searches[2]).toMatch(/beds_min=1&.*polyenc=.*results_sort=lowest_price/);
  await expect(count(app)).toHaveText(/^(\d\d?) of \1$/);
  const results = `${parseInt(await count(app).innerText())} results`;

  await app.button('List view').click();
  await expect(app.byId('total-results')).toHaveText(results);
  await app.button('Filters').click();
  await app.byId('go-to-results-button').click();
  await expect(app.byId('total-results')).toHaveText(results);

  await app.button('Map view').click();
  await expect(count(app)).toBeVisible();
  await page.reload();
  await expect(app.byId('total-results')).toHaveText(results);
});

test('a map left for a night renews its homes where it stands', async ({ app, page }) => {
  await openMap(app, OXFORD);
  const searches = watchSearches(page);
  const pin = app.byId('cluster-pin').first();
  const spot = await pin.boundingBox();

  await app.leaveFor(2 * 60);
  await app.leaveFor(9 * 60);

  await expect.poll(() => searches.length).toBeGreaterThan(0);
  await expect(page.getByLabel('Searching')).toBeHidden();
  expect(searches).toHaveLength(1);
  expect(await pin.boundingBox()).toEqual(spot);
});

test('fitting a travel time or resizing is no move, and under its flag a double tap waits for a press', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 51.75, longitude: -1.26 });
  await openMap(app, `${OXFORD}?duration=1800&transport_type=public_transport`, {
    flags: { [AmplitudeFlag.SEARCH_THIS_AREA]: 'treatment' },
  });
  for (const outline of [app.byId('travel-time-outline').first(), app.byId('travel-time-outline').last()]) {
    await expect(outline).toBeInViewport({ ratio: 1 });
  }
  await expect(page.locator('.map-own-position')).toBeInViewport();
  await page.setViewportSize({ width: 412, height: 700 });
  await page.waitForTimeout(500);
  await expect(app.button('Search this area')).toBeHidden();

  await page.mouse.dblclick(FREE_SPOT.x, FREE_SPOT.y);
  await app.button('Search this area').click();
  await expect(app.byId('travel-time-outline')).toHaveCount(0);
  await expect(page).toHaveURL(/polyenc=/);
});

test('a home far off is drawn when the keyboard reaches it, which brings the map there', async ({
  app,
  page,
}) => {
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('view_type=map')) return route.continue();
    const response = await route.fetch();
    const [first, ...others] = (await response.text()).split('"latitude":51.');
    return route.fulfill({ response, body: `${first}"latitude":53.${others.join('"latitude":51.')}` });
  });
  await openMap(app, OXFORD);
  const searches = watchSearches(page);
  const farOff = app.byId('marker-pin').first();
  await expect(farOff).toBeEmpty();

  await app.byId('marker-pin').nth(1).focus();
  await page.keyboard.press('Shift+Tab');
  await expect(farOff).toBeFocused();
  await expect(farOff.locator('svg')).toBeInViewport();
  expect(searches).toEqual([]);
});
