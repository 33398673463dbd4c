// Repeats what people do for an hour, and prints what each step leaves in memory.
//   node flows/bench/session.mjs http://localhost:8080 [how often, 20] [names of steps, such as listing,search]
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

import { consentedUser } from './consented-user.mjs';

const [address, times = '20', only] = process.argv.slice(2);
const TIMES = Number(times);

/** The first steps load pictures, texts and code that stay for all the others. */
const WARM_UP = 4;
/** The cache tidies half a second after a screen was left. */
const SETTLE_MS = 700;

const RESULTS = '/for-sale/property/oxford/';
const PRICES = '/house-prices/oxford';
const PAGE_CENTRE = { x: 206, y: 500 };

const executablePath =
  process.env.CHROMIUM_PATH ??
  process.env.PATH.split(delimiter)
    .map((folder) => join(folder, 'chromium'))
    .find(existsSync);

/** Legs of a walk that does not come back to where it has been. */
const LEGS = [
  [0, 90],
  [70, 0],
  [0, -100],
  [-60, 20],
];

const answerTo = (page, operation) =>
  page.waitForResponse((response) => response.request().postData()?.includes(`"${operation}"`));

async function moveMap({ page, cdp }, index, operation) {
  const [x, y] = LEGS[Math.floor(index / 6) % LEGS.length];
  const touch = (type, part) =>
    cdp.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: part === undefined ? [] : [{ x: PAGE_CENTRE.x + x * part, y: PAGE_CENTRE.y + y * part }],
    });
  const answer = answerTo(page, operation);
  await touch('touchStart', 0);
  for (let part = 1; part <= 8; part++) {
    await touch('touchMove', part / 8);
    await page.waitForTimeout(16);
  }
  // Held for a moment, or the map would fly on.
  await page.waitForTimeout(120);
  await touch('touchEnd');
  await answer;
}

const card = (page, index) => page.getByTestId(`search-result-listing-card-${index}`);

/** Brings up the next card of the list, past ads and carousels, and from the top again after the last. */
async function nextCard(page, index) {
  for (let attempt = 0; attempt < 20; attempt++) {
    if (await card(page, index).count()) return card(page, index);
    if (await card(page, index + 1).count()) return card(page, index + 1);
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(150);
  }
  throw new Error(`There is no card ${index}.`);
}

async function openListing(page, index) {
  const next = await nextCard(page, index);
  await next.evaluate((element) => element.scrollIntoView({ block: 'start' }));
  await next
    .getByText(/for sale$/)
    .first()
    .click();
  await page.waitForURL(/listing-details/);
  await page.getByTestId('listing-details-screen-listing-price').last().waitFor();
  return Number((await next.getAttribute('data-testid')).split('-').pop());
}

/** Answers any page of the results with homes of the first five under new ids, as a large city would. */
async function withEndlessResults(page) {
  await page.route('**/*', async (route) => {
    const body = route.request().postData() ?? '';
    const asked = body.includes('"searchListingsApp"') && /pn=(\d+)/.exec(body);
    if (!asked) return route.fallback();

    const number = Number(asked[1]);
    const response = await route.fetch({ postData: body.replace(/pn=\d+/, `pn=${((number - 1) % 5) + 1}`) });
    const answer = (await response.text())
      .replace(/"listingId":"?(\d+)"?/g, (_, id) => `"listingId":"${Number(id) + number * 1_000_000}"`)
      .replace(/"pageNumber":\d+/, `"pageNumber":${number}`)
      .replace(/"totalResults":\d+/, '"totalResults":2600');
    return route.fulfill({ response, body: answer });
  });
}

/** Each starts in an app of its own. `prepare` gives the step, which ends where it began. */
const STEPS = {
  listing: {
    path: RESULTS,
    async prepare({ page }) {
      await card(page, 0).waitFor();
      let opened = 0;
      return async () => {
        opened = await openListing(page, opened + 1);
        await page.waitForTimeout(500);
        await page.goBack();
        await card(page, opened).waitFor();
      };
    },
  },
  /** Without a way back: each is opened from the one before it. */
  'further-listing': {
    path: RESULTS,
    async prepare({ page }) {
      await card(page, 0).waitFor();
      await openListing(page, 1);
      return async (index) => {
        await page
          .getByTestId('listing-details-screen-listing-agent-information')
          .last()
          .scrollIntoViewIfNeeded();
        const others = page.getByTestId(/^agent-listing-card-/).filter({ visible: true });
        const other = others.nth(index % 3);
        const id = (await other.getAttribute('data-testid')).split('-').pop();
        await other.click();
        await page.waitForURL((url) => url.search.includes(id));
        await page.getByTestId('listing-details-screen-listing-price').filter({ visible: true }).waitFor();
      };
    },
  },
  search: {
    path: RESULTS,
    async prepare({ page }) {
      await card(page, 0).waitFor();
      return async (index) => {
        await page.getByTestId('sort-button').click();
        const orders = page.getByRole('radio');
        await orders.first().waitFor();
        await page.waitForTimeout(300);
        const answer = answerTo(page, 'searchListingsApp');
        await orders.nth((index + 1) % (await orders.count())).click();
        await answer;
      };
    },
  },
  page: {
    path: RESULTS,
    setUp: withEndlessResults,
    async prepare({ page }) {
      await card(page, 0).waitFor();
      await page.mouse.move(PAGE_CENTRE.x, PAGE_CENTRE.y);
      return async () => {
        let isThere = false;
        void answerTo(page, 'searchListingsApp').then(() => (isThere = true));
        while (!isThere) {
          await page.mouse.wheel(0, 1500);
          await page.waitForTimeout(80);
        }
      };
    },
  },
  'results-map': {
    path: RESULTS,
    async prepare(app) {
      await app.page.getByTestId('map-view-button').click();
      await app.page.getByText('130 of 130').waitFor();
      return (index) => moveMap(app, index, 'searchListingsApp');
    },
  },
  'prices-map': {
    path: PRICES,
    async prepare(app) {
      await app.page
        .getByTestId(/marker-pin$/)
        .first()
        .waitFor();
      return (index) => moveMap(app, index, 'propertiesSearchResults');
    },
  },
};

async function measure(browser, name, { path, setUp, prepare }) {
  const phone = { viewport: { width: 412, height: 915 }, isMobile: true, hasTouch: true };
  const context = await browser.newContext({ ...phone, ...(await consentedUser()) });
  const page = await context.newPage();
  // A development build would reload whenever a source file is saved.
  await page.routeWebSocket(/\/(hot|message)\b/, () => {});
  await setUp?.(page);
  await page.goto(new URL(path, address).href);
  const cdp = await context.newCDPSession(page);

  async function heapSize() {
    for (let i = 0; i < 3; i++) {
      await page.waitForTimeout(150);
      await cdp.send('HeapProfiler.collectGarbage');
    }
    return (await cdp.send('Runtime.getHeapUsage')).usedSize / 1e6;
  }

  const step = await prepare({ page, cdp });
  await page.waitForTimeout(1500);
  const sizes = [];
  for (let index = 0; index < WARM_UP + TIMES; index++) {
    if (index === WARM_UP) sizes.push(await heapSize());
    await step(index);
    await page.waitForTimeout(SETTLE_MS);
    if (index === WARM_UP + Math.floor(TIMES / 2) - 1) sizes.push(await heapSize());
  }
  sizes.push(await heapSize());
  await context.close();

  const [start, half, end] = sizes;
  const rounded = (size) => Number(size.toFixed(2));
  return {
    step: name,
    'MB a step': rounded((end - start) / TIMES),
    'second half': rounded((end - half) / Math.ceil(TIMES / 2)),
    'MB at the end': rounded(end),
  };
}

// The phone's engine compiles nothing while it runs, and the machine code of Chromium's would count as growth.
const args = ['--js-flags=--no-opt --no-maglev --no-sparkplug --regexp-interpret-all'];

const browser = await chromium.launch({ executablePath, args });
try {
  const names = only ? only.split(',') : Object.keys(STEPS);
  for (const name of names) console.log(await measure(browser, name, STEPS[name]));
} finally {
  await browser.close();
}
