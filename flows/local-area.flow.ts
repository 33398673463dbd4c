/*
 * Walks the My Home feed and the local-area report in a browser, checking where cards lead, when a
 * card counts as shown, and what a failed source does to the tabs. Three tests start at /my-home
 * with the same account and newsfeed flag, while the report test starts signed out from a link.
 * Fixed waits built from HOLD_MS come before checks that something has not happened, because a
 * polling check of that kind would pass at once.
 */
import { expect, test, type DemoApp } from './support';

const WITH_FEED = { account: 'owner', flags: { 'crme-my-home-newsfeed': 'variant' } } as const;
const HOLD_MS = 500;

const card = (app: DemoApp, type: string) => app.byId(`newsfeed-card-${type}`).first();
const scrollOffset = (app: DemoApp) => app.byId('newsfeed').evaluate(({ scrollTop }) => scrollTop);

test('every kind of card leads on, and back returns to the same place in the feed', async ({ app, page }) => {
  await app.open('/my-home', WITH_FEED);

  for (const [type, address] of [
    ['new_listing', /my-home-listing-card/],
    ['recently_sold', /my-home-listing-card/],
    ['market_report', /local-market-insights/],
    ['market_activity', /my-home-local-activity-map/],
    ['buyer_demand', /buyer-demand/],
    ['mortgage_expiry', /nusk-handover/],
  ] as const) {
    const action = card(app, type).getByRole('button').last();
    // Centring the button first means that the focus given by the key press has no reason to move
    // the feed, so the offset read next is the one to return to.
    await action.evaluate((element) => element.scrollIntoView({ block: 'center' }));
    const offset = await scrollOffset(app);
    await action.press('Enter');
    await expect(page).toHaveURL(address);
    await page.goBack();
    await expect.poll(() => scrollOffset(app)).toBe(offset);
  }

  await app.button('Explore your estimate').click();
  await expect(page.getByRole('tab', { name: 'Sell', selected: true })).toBeVisible();
  const period = page.getByRole('radio', { name: '12 Months' });
  // Without a box the optional chaining yields undefined, which fails the comparison, so the poll
  // asks again until the row stands in the top 300 pixels.
  await expect.poll(async () => (await period.boundingBox())?.y).toBeLessThan(300);

  // The next home is read from its top. A scroll to its estimates would have begun by the end of the wait.
  await app.button(/^Property switcher/).press('Enter');
  await page.getByRole('radio', { name: /15 Western Road/ }).click();
  await page.waitForTimeout(2 * HOLD_MS);
  await expect(app.byText('Demand data unavailable')).toBeInViewport();
});

test('a card is counted once a visit, and not when it is flung past', async ({ app, page }) => {
  // Gives the index of each shown card in the order of the events, repeats included, so that a
  // second count of the same card is visible.
  const shown = async () =>
    (await app.events())
      .filter(
        ({ service, payload }) => service === 'firebase' && payload.event_action === 'myhome_feed_item_shown',
      )
      .map(({ payload }) => payload.index);
  // The list's own `scrollTo` is not the browser's: it takes the height first.
  const scrollTo = (top: number) =>
    app.byId('newsfeed').evaluate((list, y) => {
      list.scrollTop = y;
    }, top);

  await app.open('/my-home', WITH_FEED);
  await card(app, 'mortgage_expiry').waitFor();
  await expect.poll(shown).toContain(0);
  // Index 0 may be reported before its neighbours. One more hold lets the other cards at the top
  // join the baseline.
  await page.waitForTimeout(HOLD_MS);
  const atTop = await shown();

  await scrollTo(2500);
  // A fifth of the hold is 100 ms at offset 2500. The full second after the return would bring out
  // a late count, of the cards passed or of those at the top.
  await page.waitForTimeout(HOLD_MS / 5);
  await scrollTo(0);
  await page.waitForTimeout(2 * HOLD_MS);
  expect(await shown()).toEqual(atTop);

  await page.getByRole('tab', { name: 'Sell' }).click();
  await page.getByRole('tab', { name: 'Feed' }).click();
  // Leaving the tab and returning starts a new visit, so a baseline of [0, 1] must become [0, 1,
  // 0, 1].
  await expect.poll(shown).toEqual([...atTop, ...atTop]);

  await scrollTo(2500);
  await expect.poll(async () => (await shown()).length).toBeGreaterThan(2 * atTop.length);
});

test('a link to the report asks for sign-in, and the report leads by the map to a listing', async ({
  app,
}) => {
  await app.open('/myaccount/my-home/uprn/105/local-area/?view_report=true');
  await app.signIn('owner@example.com');
  await app.button('Allow').click();
  await expect(app.byText(/^27 Cricket Road/)).toBeVisible();

  await app.byId('recent-activity-link').click();
  await app
    .button(/^Listed .* for £/)
    .first()
    .press('Enter');
  await app.byId('selected-location-card').press('Enter');
  await expect(app.byText('Looking to sell your home?')).toBeVisible();
  // A count of zero also holds on an empty page, so the text above is awaited first.
  await expect(app.button(/^Save/)).toHaveCount(0);
});

test('after a failed source the Feed stays away, though Local Area loads the same figures', async ({
  app,
  page,
}) => {
  await app.open('/my-home', { ...WITH_FEED, switches: { NewsfeedInsights: 'failing' } });
  await expect(page.getByRole('tab', { name: 'Sell', selected: true })).toBeVisible();

  await page.getByRole('tab', { name: 'Local Area' }).click();
  await expect(app.byText(/^Last updated .* ago$/)).toBeVisible();
  // The figures have arrived by now, and the wait gives a Feed tab time to appear late.
  await page.waitForTimeout(2 * HOLD_MS);
  await expect(page.getByRole('tab', { name: 'Feed' })).toHaveCount(0);

  await app.byId('market-activity-map').click();
  await expect(page).toHaveURL(/my-home-local-activity-map/);
});
