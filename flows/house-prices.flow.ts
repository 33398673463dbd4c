import type { Page } from '@playwright/test';

import { expect, test, type DemoApp } from './support';

const PINS = /marker-pin$|cluster-\d/;

/** Longer than the rest that the map waits for before it searches. */
const SETTLED_MS = 1200;

const field = (app: DemoApp) => app.byId('house-prices-screen-search-bar').getByRole('textbox');
const drawerTop = async (app: DemoApp) => (await app.byId('house-prices-drawer').boundingBox())?.y ?? NaN;

/** The names of the operations that the app sends from now on. */
function watchOperations(page: Page) {
  const names: string[] = [];
  page.on('request', (request) => {
    const [, name] = /"operationName":"(\w+)"/.exec(request.postData() ?? '') ?? [];
    if (name) names.push(name);
  });
  return names;
}

async function dragByMouse(page: Page, x: number, fromY: number, toY: number) {
  await page.mouse.move(x, fromY);
  await page.mouse.down();
  await page.mouse.move(x, toY, { steps: 8 });
  // Or it would glide on.
  await page.waitForTimeout(150);
  await page.mouse.up();
}

/** Wheels through a recycling list until it has shown this many addresses, none of them twice at a time. */
async function readAddresses(app: DemoApp, count: number) {
  const seen = new Set<string>();
  const nextPage = app.page.getByRole('progressbar', { name: 'Loading more homes' });
  await app.page.mouse.move(200, 600);
  await expect(async () => {
    const shown = await app.byId('property-card-address').allTextContents();
    expect(new Set(shown).size).toBe(shown.length);
    shown.forEach((address) => seen.add(address));
    // Or the wheel would run past the homes that take the place of its grey blocks.
    await expect(nextPage).toBeHidden();
    await app.page.mouse.wheel(0, 700);
    expect(seen.size).toBe(count);
  }).toPass({ intervals: [0], timeout: 60_000 });
  return seen;
}

test('a place: a pin searches nothing, a drag searches once, and the bar leads to another search and back', async ({
  app,
  page,
}) => {
  await app.open('/house-prices');
  await app.button('Search house prices').click();
  await field(app).fill('oxford');
  await field(app).press('Enter');
  await expect(app.byText(/^\d+ sold properties found$/)).toBeVisible();
  await expect(app.byId(PINS).first()).toBeVisible();
  // The map finds its scale first.
  await page.waitForTimeout(SETTLED_MS);
  const pinCount = await app.byId(PINS).count();
  const operations = watchOperations(page);
  const searches = () => operations.filter((name) => name === 'propertiesSearchResults').length;

  await app.byId('marker-pin').first().dispatchEvent('click');
  await expect(app.byText('Property timeline')).toBeVisible();
  await page.waitForTimeout(SETTLED_MS);
  await app.button('Close').click();
  await expect(app.byId(PINS)).toHaveCount(pinCount);
  expect(searches()).toBe(0);

  await dragByMouse(page, 390, 150, 350);
  await expect(app.button('Map area')).toBeVisible();
  await expect.poll(() => drawerTop(app)).toBeGreaterThan(750);
  await page.waitForTimeout(SETTLED_MS);
  expect(searches()).toBe(1);

  await dragByMouse(page, 200, 815, 100);
  await expect.poll(() => drawerTop(app)).toBeLessThan(120);
  await page.waitForTimeout(SETTLED_MS);
  const raised = await drawerTop(app);
  await app.swipe({ x: 200, y: 120 }, { x: 200, y: 520 });
  await expect.poll(() => drawerTop(app)).toBeGreaterThan(450);

  // The keyboard raises it to the same place.
  await app.button('Clear search term').press('Tab');
  await expect(app.button('Map view')).toBeFocused();
  await page.waitForTimeout(SETTLED_MS);
  expect(await drawerTop(app)).toBeCloseTo(raised, -1);

  await app.button('Map area').click();
  await expect(field(app)).toBeFocused();
  await expect(app.byId('recent-location-oxford')).toBeVisible();
  await app.button('Cancel').click();
  await app.button('Go back').click();
  await expect(app.byText('Research house prices')).toBeVisible();
  expect(searches()).toBe(1);
});

test('the tower’s list runs to its 120 flats', async ({ app }) => {
  test.slow();
  await app.open('/property/uprn/300#nearby');
  await app.button(/^\d+ homes, Flat \d+, 110 Hollow Way/).click();
  await expect(app.byText('120 properties at this location')).toBeVisible();

  const flats = await readAddresses(app, 120);
  expect([...flats].filter((address) => !address.includes('110 Hollow Way'))).toEqual([]);
  await expect(app.byText('No more results')).toBeVisible();
});

test('a home tracked from an address shows so in the drawer, on its card, the landing and its page', async ({
  app,
  page,
}) => {
  const address = /^Flat 1, 110 Windmill Road/;
  await app.open('/house-prices', { account: 'newcomer' });
  await field(app).fill('110 windmill');
  await app.button(address).click();
  await app.button('Track').click();
  await app.byText("I'm the homeowner").click();
  await app.button('Track property').click();
  await expect(app.byText('Alerts on')).toBeVisible();

  await app.button('Close').click();
  const card = app.byId('property-card').filter({ hasText: address });
  await expect(card.getByRole('button', { name: 'Disable alerts' })).toBeAttached();
  await app.button('Go back').click();
  await expect(app.byText('HOMEOWNER')).toBeVisible();
  await app.button(address).click();
  await expect(app.byText('Property timeline')).toBeAttached();

  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(SETTLED_MS);
  const operations = watchOperations(page);
  await page.waitForTimeout(SETTLED_MS);
  expect(operations).toEqual([]);

  await app.button('More info').click();
  await app.button('Stop tracking property').click();
  await expect(app.button('Track')).toBeVisible();
  await page.goBack();
  await expect(app.byText('Research house prices')).toBeVisible();
});

test('the link to the tracked homes asks to sign in once, and then pages through all 28', async ({ app }) => {
  await app.open('/favourites/tracked-properties');
  await app.signIn('mover@example.com');
  await expect(app.byText('Tracked properties')).toBeVisible();

  await readAddresses(app, 28);
});
