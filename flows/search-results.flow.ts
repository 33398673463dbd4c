/*
 * Browser tests for the list of results: paging, sorting, coming back to the same place, results
 * that have grown old, failed or empty searches, reported events and the columns on a tablet.
 * Scrolling row by row makes the list ask for more pages, while watchPages records the page
 * numbers that are requested. Comparing those numbers and a card's position before and after an
 * absence shows whether the list was kept or loaded anew. The recorder hears only later requests,
 * so it is set up before the app opens.
 */
import type { Page } from '@playwright/test';

import { expect, test, type DemoApp } from './support';

const OXFORD = '/for-sale/property/oxford/';
const CARD = 'search-result-listing-card-';

/** Cards are numbered by their rows. Without ads, rows count homes. */
const NO_ADS = { remoteConfig: { in_search_ads_enabled: 'false' } };

/** In minutes. */
const NIGHT = 9 * 60;

const card = (app: DemoApp, index: number) => app.byId(`${CARD}${index}`);
const list = (app: DemoApp) => app.byId(/^search-results(-tablet)?$/);

async function priceOf(app: DemoApp, index: number) {
  // Takes the first price in the card: "£1,250,000" loses its sign and commas and becomes 1250000.
  // A card without a price gives an empty string and so 0, not an error.
  const [price = ''] = /£[\d,]+/.exec(await card(app, index).innerText()) ?? [];
  return Number(price.replace(/\D/g, ''));
}

/** Scrolls down row by row, and gives the text of every card on the way. */
async function scrollThrough(app: DemoApp, from: number, to: number) {
  const texts: string[] = [];
  // Both ends are included, so 0 to 129 visits 130 cards. Each call waits for its card to exist,
  // which is how rows of a page still loading are waited for.
  for (let index = from; index <= to; index++) {
    texts.push(
      await card(app, index).evaluate((element) => {
        element.scrollIntoView({ block: 'start' });
        // Read in the same call as the scrolling, before the list can reuse the row for another
        // home.
        return element.textContent;
      }),
    );
  }
  return texts;
}

/** The page numbers of the searches that the app sends from now on. */
function watchPages(page: Page) {
  const pages: number[] = [];
  page.on('request', (request) => {
    // Finds the first pn after the quoted operation name, so "pn=2" gives 2. Other requests, the
    // count among them, do not match and leave number undefined.
    const [, number] = /"searchListingsApp".*?pn=(\d+)/.exec(request.postData() ?? '') ?? [];
    if (number) pages.push(Number(number));
  });
  // The caller gets the very array that the listener fills, so it keeps growing. To start afresh,
  // set its length to 0; a new array would hear nothing.
  return pages;
}

async function sortBy(app: DemoApp, label: string) {
  await app.byId('sort-button').click();
  await app.page.getByRole('radio', { name: label }).click();
  await expect(app.button(`Sort by: ${label}`)).toBeVisible();
}

async function visitListing(app: DemoApp, index: number, { minutesAway = 0 } = {}) {
  // Presses the text that ends in "for sale", so this helper works only for results in that
  // section.
  await card(app, index)
    .getByText(/for sale$/)
    .first()
    .click();
  await expect(app.page).toHaveURL(/listing-details/);
  // The time passes while the home's page is open, so the results find out about it only on the
  // way back.
  if (minutesAway > 0) await app.leaveFor(minutesAway);
  await app.page.goBack();
  await expect(list(app)).toBeVisible();
}

test('130 homes page to the last, each shown once', async ({ app, page }) => {
  test.slow();
  const pages = watchPages(page);
  await app.open(OXFORD, NO_ADS);
  await expect(app.byId('total-results')).toHaveText('130 results');

  const homes = await scrollThrough(app, 0, 129);

  // Homes are told apart by their text alone, so a home shown twice would make the set smaller
  // than 130.
  expect(new Set(homes).size).toBe(130);
  // A page holds 26 homes, 130 / 5, and each begins with a featured one. Rows without the mark
  // give an empty array, which flatMap drops, so only the row numbers remain.
  expect(homes.flatMap((text, index) => (text.includes('FEATURED') ? index : []))).toEqual([
    0, 26, 52, 78, 104,
  ]);
  await expect(card(app, 129)).toBeInViewport();
  await expect(card(app, 130)).toBeHidden();
  // Each page is requested once and in order, with no sixth request at the end.
  expect(pages).toEqual([1, 2, 3, 4, 5]);
});

test('the sort sheet closes with the new order marked', async ({ app, page }) => {
  await app.open(OXFORD);
  await app.byId('sort-button').click();

  // Asked within the page, as the sheet is gone a moment later.
  const isMarked = await page.getByRole('radio', { name: 'Lowest price' }).evaluate(async (option) => {
    (option as HTMLElement).click();
    // Gives the page one frame to draw the new mark before it is read.
    await new Promise(requestAnimationFrame);
    return option.ariaChecked;
  });
  expect(isMarked).toBe('true');
});

test('sort and chips change the list, and survive a listing and a reload', async ({ app, page }) => {
  await app.open(`${OXFORD}?beds_min=4&price_max=900000`);
  const count = app.byId('total-results');
  const narrowCount = await count.innerText();

  await sortBy(app, 'Highest price');
  // Row 1 is read because row 0 held a featured home in the paging test above.
  expect(await priceOf(app, 1)).toBeLessThanOrEqual(900_000);

  await app.button(/^Remove.*£900,000/).tap();
  // Waiting for the count to change keeps the next two readings from being taken from the old
  // list.
  await expect(count).not.toHaveText(narrowCount);
  const [wideCount, highest] = [await count.innerText(), await priceOf(app, 1)];
  expect(highest).toBeGreaterThan(900_000);

  for (const leaveAndReturn of [() => visitListing(app, 1), () => page.reload()]) {
    await leaveAndReturn();
    await expect(count).toHaveText(wideCount);
    await expect(app.byId('sort-button')).toHaveText('Highest price');
    await expect(app.byId('applied-filters')).toContainText('At least 4 beds');
    await expect(app.byId('applied-filters')).not.toContainText('£900,000');
    expect(await priceOf(app, 1)).toBe(highest);
  }
});

test('back returns to the same place, and asks for nothing again', async ({ app, page }) => {
  const pages = watchPages(page);
  await app.open(OXFORD, NO_ADS);
  await scrollThrough(app, 0, 30);
  const place = await card(app, 30).boundingBox();

  await visitListing(app, 30);

  // The box is measured from the viewport, so an equal one means that the list is scrolled to the
  // same point.
  await expect.poll(() => card(app, 30).boundingBox()).toEqual(place);
  // Row 30 lies on the second page, rows 26 to 51, so two requests are enough, and the visit adds
  // none.
  expect(pages).toEqual([1, 2]);
});

test('results left for a night are asked for anew, and stay where they were if that fails', async ({
  app,
  page,
}) => {
  const pages = watchPages(page);
  await app.open(OXFORD, NO_ADS);
  await scrollThrough(app, 0, 30);
  const place = await card(app, 30).boundingBox();
  await app.leaveFor(2 * 60);
  // Two hours away change nothing, neither the position nor, as the next check of the pages shows,
  // the requests.
  expect(await card(app, 30).boundingBox()).toEqual(place);

  await app.set({ switches: { searchListingsApp: 'failing' } });
  await app.leaveFor(NIGHT);
  // The last 1 is the attempt made after the night. It fails, and the old rows stay.
  await expect.poll(() => pages).toEqual([1, 2, 1]);
  await expect(card(app, 30)).toBeInViewport();

  await app.set({ switches: { searchListingsApp: null } });
  pages.length = 0;
  await visitListing(app, 30);
  await expect(card(app, 30)).toBeInViewport();
  // The results are old by now, but a visit without an absence does not ask for them again.
  expect(pages).toEqual([]);
  // A tap so soon after the way back may have been meant for the home's page.
  await page.waitForTimeout(500);
  // 15 minutes are far fewer than the 120 that had no effect above, but they come on top: 120 +
  // 540 + 15 makes the results 675 minutes old. The second round starts with fresh results, so it
  // needs a whole night.
  for (const [index, minutesAway] of [
    [30, 15],
    [8, NIGHT],
  ] as const) {
    pages.length = 0;
    await visitListing(app, index, { minutesAway });
    await expect(card(app, 0)).toBeInViewport();
    expect(pages).toEqual([1]);
    // After loading anew the list stands at the top, so row 8 has to be brought back for the next
    // round.
    await scrollThrough(app, 0, 8);
  }
});

test('a list that comes near its end just as a home is pressed goes on after the way back', async ({
  app,
  page,
}) => {
  const pages = watchPages(page);
  await app.open(OXFORD, NO_ADS);
  await scrollThrough(app, 0, 8);
  expect(pages).toEqual([1]);

  // The list hears of the scrolling a frame later, when the home covers it already.
  await card(app, 8).evaluate((element) => {
    const canScroll = (node: Element) => /auto|scroll/.test(getComputedStyle(node).overflowY);
    // Climbs to the nearest ancestor that scrolls, which is the list itself. Scrolling and
    // pressing happen in one call, so no frame can pass between them.
    let list = element.parentElement;
    while (list && !canScroll(list)) list = list.parentElement;
    if (list) list.scrollTop += 5000;
    element.querySelector<HTMLElement>('[role="button"][aria-label*="£"]')?.click();
  });
  await expect(page).toHaveURL(/listing-details/);
  // That no request is sent cannot be waited for, so the test allows a second in which one could
  // have shown up.
  await page.waitForTimeout(1000);
  expect(pages).toEqual([1]);

  await page.goBack();
  await expect.poll(() => pages).toEqual([1, 2]);
});

test('the order and the place in the list survive a visit to the filters', async ({ app, page }) => {
  await app.open(OXFORD, NO_ADS);
  await sortBy(app, 'Lowest price');
  await scrollThrough(app, 0, 8);
  const place = await card(app, 8).boundingBox();

  await app.byText('Filter').click();
  await app.byId('search-bar-back-button').click();
  await expect.poll(() => card(app, 8).boundingBox()).toEqual(place);

  await app.byText('Filter').click();
  await app.byText('To rent').click();
  await app.byId('go-to-results-button').click();
  await expect(card(app, 0)).toContainText('pcm');
  // The sort button is in view only if the new results start at the top instead of at the old
  // place.
  await expect(app.byId('sort-button')).toBeInViewport();
  await page.reload();
  await expect(app.byId('sort-button')).toHaveText('Lowest price');
});

test('a failed page 3 keeps pages 1 and 2, says so, and can be tried again', async ({ app }) => {
  test.slow();
  await app.open(OXFORD, NO_ADS);
  // Row 27 is on the second page, so both pages are loaded before the failures begin. The third
  // page would start at row 52.
  await scrollThrough(app, 0, 27);
  await app.set({ switches: { searchListingsApp: 'failing' } });

  await scrollThrough(app, 28, 51);
  // The list may draw its footer anew just then.
  await expect(() =>
    app.byText("More homes can't be loaded at the moment.").scrollIntoViewIfNeeded({ timeout: 2000 }),
  ).toPass();
  await expect(card(app, 51)).toBeInViewport();

  await app.set({ switches: { searchListingsApp: null } });
  // Reaching the end tries once by itself, and that attempt may be the one that gets through.
  await expect(async () => {
    // The button may vanish between the look and the press. The short time limit lets such a round
    // fail quickly, and toPass then starts another.
    if (await app.button('Try again').isVisible()) await app.button('Try again').click({ timeout: 1000 });
    await expect(card(app, 52)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(app.button('Try again')).toBeHidden();
});

test('a page that failed ahead of time is asked for again at the end of the list', async ({ app, page }) => {
  const pages = watchPages(page);
  // No switch is set, so the failure of page 2 has to come with the demo's answers for this place.
  await app.open('/for-sale/property/abingdon/', NO_ADS);
  await scrollThrough(app, 0, 18);
  // A list that is still being drawn may have asked again by now.
  await expect
    .poll(async () => pages.length === 3 || (await app.button('Try again').count()) === 1)
    .toBe(true);

  await scrollThrough(app, 19, 33);

  // Page 2 appears exactly twice: the attempt that failed and the one that succeeded.
  expect(pages).toEqual([1, 2, 2]);
});

test('a village without homes shows those nearby', async ({ app }) => {
  await app.open('/for-sale/property/wytham/');

  await expect(
    app.byText('There’s no properties matching your search in Wytham but there are 7 homes nearby.'),
  ).toBeVisible();
  await expect(card(app, 0)).toBeVisible();
});

for (const [situation, place] of [
  ['a place without homes', 'kielder'],
  ['an unknown place', 'atlantis'],
]) {
  test(`${situation} offers to refine the search`, async ({ app, page }) => {
    await app.open(`/for-sale/property/${place}/`);
    await expect(app.byText('No exact matches')).toBeVisible();

    await app.button('Refine my search').click();

    // The place must appear in the address of the filters, so the visitor does not have to type it
    // again.
    await expect(page).toHaveURL(new RegExp(`search-filters.*${place}`));
  });
}

test('a failed search says so, and "Try again" loads it', async ({ app }) => {
  await app.open(OXFORD, { switches: { searchListingsApp: 'failing' } });
  await expect(app.byText('Uh oh, something went wrong')).toBeVisible();

  await app.set({ switches: { searchListingsApp: null } });
  await app.button('Try again').click();

  await expect(card(app, 0)).toBeVisible();
});

test('results opened while offline are still there when the network is back', async ({ app }) => {
  await app.open(OXFORD, { switches: { '*': 'unreachable' } });
  await expect(app.byText('No internet connection')).toBeVisible();

  await app.set({ switches: { '*': null } });

  // Nothing is pressed here: the results have to recover by themselves once the server can be
  // reached.
  await expect(app.byId('search-results-screen-search-bar-button')).toHaveText('Oxford');
});

test('a typed place takes the name that the server gives it', async ({ app }) => {
  await app.open('/for-sale/property/hampstead/?q=hampstead&typed');

  // The address spells the place in lower case and the pattern is case-sensitive, so the capital
  // shows that the server's name was taken.
  await expect(app.byId('search-results-screen-search-bar-button')).toHaveText(/^Hampstead/);
});

test('the page, a home in view, a sort and a pressed home are reported', async ({ app }) => {
  // A function and not a list, so that each poll reads the events anew. Their order and any other
  // events do not matter.
  const names = () => app.eventNames();
  await app.open(OXFORD);
  await expect.poll(names).toEqual(expect.arrayContaining(['Viewed Page', 'Search Result Impression']));

  await sortBy(app, 'Most recent');
  await visitListing(app, 0);

  await expect.poll(names).toEqual(expect.arrayContaining(['Sort Applied', 'Search Result Click']));
});

test.describe('on a tablet', () => {
  test.use({ viewport: { width: 1024, height: 768 } });

  test('the homes stand in three columns, in two when upright, and page on', async ({ app, page }) => {
    const firstRow = async () => {
      const boxes = await Promise.all([0, 1, 2, 3].map((index) => card(app, index).boundingBox()));
      // Counts the cards level with the first. With three columns the fourth drops to the next
      // row, giving 3; with two columns the result is 2. If no card is drawn yet, all four compare
      // as undefined and give 4, so the poll goes on.
      return boxes.filter((box) => box?.y === boxes[0]?.y).length;
    };
    await app.open('/for-sale/property/burford/');
    await expect.poll(firstRow).toBe(3);

    await page.setViewportSize({ width: 768, height: 1024 });
    await expect.poll(firstRow).toBe(2);

    // Rows 0 to 52 are 53 cards, and all must differ for the set to keep that size.
    expect(new Set(await scrollThrough(app, 0, 52)).size).toBe(53);
  });
});
