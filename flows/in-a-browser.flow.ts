import type { Locator, Page } from '@playwright/test';

import { LISTING_IDS } from '../demo/world/listings/named-listings';
import { expect, PHONE, test, type DemoApp } from './support';

const OXFORD = '/for-sale/property/oxford';
const LAPTOP = { width: 1366, height: 650 };

const firstHome = (app: DemoApp) =>
  app.byId('search-result-listing-card-0').getByRole('button', { name: /£/ });

async function choosePlace(app: DemoApp, place: string) {
  await app.page.getByRole('textbox').fill(place);
  await expect(app.byId('search-location-suggestion-0')).toContainText(place);
  await app.byId('search-location-suggestion-0').click();
}

/** Not through the locator, which would wait until the control can be pressed again. */
async function doubleTap(page: Page, control: Locator, shareOfWidth = 0.5) {
  await control.click({ trial: true });
  const { x, y, width, height } = (await control.boundingBox())!;
  await page.touchscreen.tap(x + width * shareOfWidth, y + height / 2);
  await page.touchscreen.tap(x + width * shareOfWidth, y + height / 2);
}

/** How many rules the page has for each class that an element wears, and how many the library wrote itself. */
const readStyles = (page: Page) =>
  page.evaluate(() => {
    const sheets = [...document.styleSheets];
    const selectors = sheets
      .flatMap((sheet) => [...sheet.cssRules])
      .map((rule) => (rule instanceof CSSStyleRule ? rule.selectorText : ''));
    const worn = [...document.querySelectorAll('[class*="unistyles_"]')].flatMap((element) => [
      ...element.classList,
    ]);
    const own = new Set(worn.filter((name) => name.startsWith('unistyles_')));
    return {
      rulesPerClass: [
        ...new Set([...own].map((name) => selectors.filter((text) => text === `.${name}`).length)),
      ],
      byLibrary: sheets.find(({ ownerNode }) => (ownerNode as Element | null)?.id === 'unistyles-web')
        ?.cssRules.length,
    };
  });

test('the styling library takes our shortcut: one rule a class, also after the theme and the window change', async ({
  app,
  page,
}) => {
  await app.open(OXFORD, { theme: 'system' });
  await expect(firstHome(app)).toBeVisible();
  await page.emulateMedia({ colorScheme: 'dark' });
  await page.setViewportSize(LAPTOP);
  await expect(app.byId('search-results-tablet')).toBeVisible();

  expect(await readStyles(page)).toEqual({ rulesPerClass: [1], byLibrary: 0 });
});

test('after the first run, back does not lead to consent again', async ({ app, page }) => {
  await app.open('/', { firstRun: true });
  await app.button(/^Accept all/).click();
  await app.button(/skip/i).click();
  await expect(page).toHaveURL(/search-home/);

  await page.goBack();
  await expect(page).toHaveURL(/health/);
});

for (const reloadedTab of [undefined, 'Account', 'Prices']) {
  const when = reloadedTab ? `, also if ${reloadedTab} was reloaded` : '';
  test(`after a sign-in, back leads to Search Home, then out of the app${when}`, async ({ app, page }) => {
    const openTab = async (name: string) => {
      await app.tab(name).click();
      if (name === reloadedTab) await page.reload();
    };
    await app.open('/search-home');
    await openTab('Account');
    await app.button('Sign in').click();
    await app.signIn('newcomer@example.com');
    await openTab('Prices');
    await expect(page).toHaveURL('/house-prices');
    await expect(app.tab('Prices')).toBeVisible();

    for (const address of ['/search-home', /health/]) {
      await page.goBack();
      await expect(page).toHaveURL(address);
    }
  });
}

test('the second half of a double tap does nothing on the next screen', async ({ app, page }) => {
  await app.open('/search-locations');
  await choosePlace(app, 'Oxford');
  await doubleTap(page, app.button(/^Search, See/));
  await firstHome(app).click();
  await doubleTap(page, app.button('Go back'));

  await firstHome(app).click({ trial: true });
  await expect(page).toHaveTitle('Search Results · Quarvo');
});

test('another place opens above the results, and back leads to them again', async ({ app, page }) => {
  const place = app.byId('search-results-screen-search-bar-button');
  await app.open('/search-locations');
  await choosePlace(app, 'Oxford');
  await app.button(/^Search, See/).click();
  await place.click();
  await choosePlace(app, 'Bath');

  for (const title of [/Locations/, /Results/]) {
    await page.goBack();
    await expect(page).toHaveTitle(title);
  }
  await expect(place).toContainText('Oxford');
});

test("the browser's back closes a sheet, and only the next one leaves the screen", async ({ app, page }) => {
  await app.open(OXFORD);
  await app.byId('sort-button').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page).toHaveURL(/oxford/);

  await app.button('Filters').click();
  await app.button('More information about buying schemes').click();
  await expect(app.byText('Savings filter')).toBeInViewport();
  await page.goBack();
  await expect(app.byText('Savings filter')).toBeHidden();
  await expect(page).toHaveTitle(/Filters/);

  await page.goBack();
  await expect(page).toHaveTitle(/Results/);
  await page.goBack();
  await expect(page).toHaveURL(/health/);
});

test('a screen that opens in another tab has its way back, although others have closed', async ({
  app,
  page,
}) => {
  await app.open('/sample?of=new-listings', { account: 'owner' });
  await app.button('Show all').click();
  await expect(page).toHaveTitle(/Results/);
  await page.goBack();
  await expect(page).toHaveURL('/new-listings');

  for (const address of ['/saved', '/hidden-listings']) {
    await app.open(address, { account: 'newcomer' });
    await app.button('Find my next home').click();
    await expect(page).toHaveTitle(/Locations/);
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
});

test('the keyboard starts in each new screen, and returns to the control that left', async ({
  app,
  page,
}) => {
  await app.open(OXFORD);
  await firstHome(app).press('Enter');
  await expect(app.button('Go back')).toBeVisible();
  await expect(page.locator(':focus')).toContainText('£');

  await page.goBack();
  await expect(firstHome(app)).toBeFocused();
});

test.describe('on a laptop', () => {
  test.use({ viewport: LAPTOP, hasTouch: false, isMobile: false });

  test("the layout follows the window's width, and a low one keeps the price in view", async ({
    app,
    page,
  }) => {
    await app.open(OXFORD);
    const cards = [0, 1, 2].map((index) => app.byId(`search-result-listing-card-${index}`));
    await expect(cards[2]!).toBeVisible();
    const boxes = await Promise.all(cards.map((card) => card.boundingBox()));
    expect(new Set(boxes.map((box) => `${box!.y} ${box!.height}`)).size).toBe(1);

    await page.setViewportSize(PHONE);
    await expect(app.byId('search-results')).toBeVisible();

    await page.setViewportSize(LAPTOP);
    await app.openListing(LISTING_IDS.approximateSize);
    await expect(app.byText(/^£[\d,]+$/).first()).toBeInViewport({ ratio: 1 });
  });

  test('a mouse reaches the chips beyond the edge, by dragging or by an arrow', async ({ app, page }) => {
    await page.setViewportSize(PHONE);
    await app.open(`${OXFORD}?beds_min=2&baths_min=1&price_min=100000&price_max=900000`);
    const chips = app.byId('applied-filters');
    const last = chips.getByRole('button').last();
    await expect(chips).toBeVisible();
    await expect(last).not.toBeInViewport();

    await chips.hover();
    await app.button('Scroll right').click();
    await expect(last).toBeInViewport();

    await chips.dragTo(chips, { sourcePosition: { x: 60, y: 24 }, targetPosition: { x: 360, y: 24 } });
    await expect(app.button('Filters')).toBeInViewport();
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test('the phone fits the window, and the controls beside it steer it', async ({ app, page }) => {
    await app.open(`/demo/frame.html?open=${OXFORD}`);
    const phone = page.frameLocator('#app');
    await expect(phone.getByTestId('search-results')).toBeVisible();
    await expect(page.locator('#device')).toBeInViewport({ ratio: 0.99 });

    await page.getByRole('link', { name: 'Tablet' }).click();
    await expect(phone.getByTestId('search-results-tablet')).toBeVisible();

    await page.frameLocator('#controls').locator('#guide a[href*="privacy-settings"]').first().click();
    await expect(phone.getByRole('heading', { name: /Privacy/ })).toBeVisible();

    await page.goto('/demo/frame.html?open=//example.com');
    await expect(page.locator('#app')).toHaveAttribute('src', '/');
  });
});
