import { AmplitudeFlag } from '@/services/flags/amplitude-flag';

import { expect, test, type DemoApp } from './support';

const OXFORD = '/for-sale/property/oxford/?new_homes=include';
const CAROUSEL = 'Nearest new-build homes';

const card = (app: DemoApp, row: number) => app.byId(`search-result-listing-card-${row}`);
const topOf = async (app: DemoApp, row: number) => (await card(app, row).boundingBox())?.y ?? NaN;

const sent = async (app: DemoApp, event: string) =>
  (await app.events()).filter(({ name }) => name === event).map(({ payload }) => payload);

/** Scrolls until a card's top edge lies the given distance below the list's. */
async function scrollTo(app: DemoApp, row: number, distance = 0) {
  await expect(app.byId('search-results')).toBeVisible();
  await expect(async () => {
    const isThere = await app.byId('search-results').evaluate(
      (frame, [testID, gap]) => {
        const list = [frame, ...frame.querySelectorAll('div')].find(
          (it) => it.scrollHeight > it.clientHeight + 500,
        )!;
        const target = list.querySelector(`[data-testid="${testID}"]`);
        const way = target
          ? target.getBoundingClientRect().top - list.getBoundingClientRect().top - gap
          : 400;
        list.scrollTop += way;
        return Math.abs(way) < 2;
      },
      [`search-result-listing-card-${row}`, distance] as const,
    );
    expect(isThere).toBe(true);
  }).toPass({ intervals: [50] });
}

test('an ad is asked for with the search, counted once in view, opened and released', async ({
  app,
  page,
}) => {
  await app.open(OXFORD);
  await scrollTo(app, 4, 650);
  await expect.poll(() => sent(app, 'Ad impression')).toHaveLength(1);
  const [request] = await sent(app, 'Ad requested');
  expect(request).toMatchObject({
    adUnitId: '/4400/KVR/Quarvo/Interstitial/For-Sale',
    targeting: { customTargeting: { area_name: 'Oxford', slot: 'lsrp_inline', slot_position: '1' } },
  });

  const opened = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'Book a visit to the show home' }).click();
  await expect((await opened).getByRole('heading')).toHaveText('Welcome to Larkwhistle Homes');

  await app.byId('sort-button').dispatchEvent('click');
  await page.getByRole('radio', { name: 'Lowest price' }).click();
  await expect.poll(() => sent(app, 'Ad released')).toEqual([{ adId: request?.adId }]);
  expect(await sent(app, 'Ad impression')).toHaveLength(1);
});

test('an ad that does not come leaves no hole', async ({ app }) => {
  await app.open(OXFORD, { switches: { 'ad-server': 'empty' } });
  await scrollTo(app, 2);

  const { y = 0, height = 0 } = (await card(app, 2).boundingBox()) ?? {};
  await expect.poll(() => topOf(app, 4)).toBeCloseTo(y + height + 15, -1);
});

for (const answer of ['fills', 'fails'] as const) {
  test(`a late answer that ${answer} the slot leaves the home below it where it is`, async ({
    app,
    page,
  }) => {
    let letThrough = () => {};
    const held = new Promise<void>((resolve) => (letThrough = resolve));
    await page.route('**/ad-server/native', async (route) => {
      await held;
      await (answer === 'fills' ? route.continue() : route.abort());
    });
    await app.open('/to-rent/property/oxford/');
    await scrollTo(app, 4, 120);
    await page.waitForTimeout(300);
    const top = await topOf(app, 4);

    letThrough();
    await expect(app.byId('loader')).toBeHidden();
    await page.waitForTimeout(300);

    expect(Math.abs((await topOf(app, 4)) - top)).toBeLessThan(2);
  });
}

test('"See all" opens the new homes as a search of their own, which is saved and deleted apart', async ({
  app,
  page,
}) => {
  await app.open(OXFORD, { account: 'newcomer' });
  await app.button('Save search').click();
  await app.button('Allow').click();
  await app.button('Save my search').click();
  await expect(app.button('Delete saved search')).toBeVisible();
  await scrollTo(app, 6, 550);
  await expect(app.byId(/^New Listing: /).first()).toContainText('NEW BUILD');

  await app.button('See all new-build homes').click();

  await expect(page).toHaveURL(/new_homes=only|new-homes/);
  await expect(app.byId('total-results')).not.toHaveText('130 results');
  await expect(app.button('Save search')).toBeVisible();
  expect(await sent(app, 'Nh Section Click')).toMatchObject([{ event_label: 'nh_listing_carousel_see_all' }]);
  await app.button('Save search').click();
  await app.pressInTurn('Save my search', 'Delete saved search');
  await expect(app.button('Save search')).toBeVisible();

  await page.goBack();
  await expect(app.byText(CAROUSEL)).toBeInViewport();
  await expect(app.button('Delete saved search')).toBeVisible();
});

test('a carousel that failed goes, and returns with the next search', async ({ app, page }) => {
  await app.open(OXFORD);
  await expect(card(app, 0)).toBeVisible();
  await app.set({ switches: { searchListingsApp: 'failing' } });
  await scrollTo(app, 5);
  await expect(app.byText(CAROUSEL)).toBeHidden();

  await app.set({ switches: { searchListingsApp: null } });
  await app.byId('sort-button').dispatchEvent('click');
  await page.getByRole('radio', { name: 'Lowest price' }).click();
  await expect(card(app, 0)).toBeInViewport();
  await scrollTo(app, 6, 550);
  await expect(app.byText(CAROUSEL)).toBeInViewport();
});

test('a trigger from the demo page starts one replay, which events then name', async ({ app, page }) => {
  await app.open(OXFORD, { flags: { [AmplitudeFlag.SESSION_REPLAY_MEASUREMENT]: 'treatment' } });
  await expect(card(app, 0)).toBeVisible();
  await expect.poll(() => app.eventNames()).toContain('setSessionId');

  const demo = await page.context().newPage();
  await demo.goto('/demo');
  await demo.getByRole('button', { name: 'Send a trigger' }).dblclick();
  await expect.poll(() => sent(app, 'Recording started')).toHaveLength(1);

  await card(app, 0).getByRole('button', { name: /£/ }).click();
  await expect
    .poll(() => sent(app, 'Search Result Click'))
    .toMatchObject([{ '[Amplitude] Session Replay ID': expect.any(String) }]);
  expect(await sent(app, 'Recording started')).toHaveLength(1);
});
