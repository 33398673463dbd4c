/*
 * Browser tests for the search filters: the form with its running count, the chips above the
 * results and the sheets that those chips open. Small helpers find the controls by role and name,
 * and countAfter ties an action to the count request that it sets off, so a test can compare the
 * path sent to the server with the text on the search button. Two tables pair a piece of that path
 * with the action that must put it there, and one loop runs them for homes to buy and to rent. The
 * other tests follow choices through the results' address, the chips, back steps and a change of
 * section.
 */
import type { Request } from '@playwright/test';

import { expect, test, type DemoApp } from './support';

const FILTERS = '/search-filters?geoIdentifier=oxford&geoLabel=Oxford';
const SCHEME_NAMES = '"Own New Rate Reducer" | "Deposit Unlock"';

/**
 * A request without a body gives null here, which becomes false.
 */
const isCount = (request: Request) => Boolean(request.postData()?.includes('searchListingsCount'));
/**
 * Has no guard of its own: call it only for a request that isCount has accepted, as it throws on a
 * body of another shape.
 */
const pathOf = (request: Request): string => request.postDataJSON().variables.input.path;
/**
 * The path is relative and needs some base to be parsed; the host is never contacted. Reading
 * through searchParams also undoes the percent-encoding, so quotes and bars compare as plain text.
 */
const queryOf = (address: string) => new URL(address, 'http://app').searchParams;

const searchButton = (app: DemoApp) => app.byId('go-to-results-button');
const choose = (app: DemoApp, name: string, label: string) =>
  app.page.getByRole('combobox', { name, exact: true }).selectOption({ label });
const flip = (app: DemoApp, name: string) =>
  app.page.getByRole('switch', { name, exact: true }).press('Space');
const tick = (app: DemoApp, name: string) =>
  app.page.getByRole('checkbox', { name, exact: true }).press('Space');
const threeWay = (app: DemoApp, name: string, choice: string) =>
  app.page.getByRole('group', { name }).getByRole('button', { name: choice });

/** Does something, and gives the path that is then counted with the server's answer to it. */
async function countAfter(app: DemoApp, action: () => Promise<unknown>) {
  // The wait is set up before the action runs, so a request sent at once is not missed. It takes
  // the first count request from then on, whatever caused it. Any earlier choice must therefore
  // have sent its own request already, or that one is returned instead.
  const [request] = await Promise.all([app.page.waitForRequest(isCount), action()]);
  // A request that got no response gives null, and this then throws. Use the helper only where the
  // server is expected to answer.
  const { data } = await (await request.response())!.json();
  return { path: pathOf(request), total: data.searchListings.pagination.totalResults as number };
}

test('the count follows each choice, and the search finds those homes', async ({ app, page }) => {
  // Opening within countAfter uses up the first count, so the loop below cannot mistake it for the
  // answer to its first choice.
  await countAfter(app, () => app.open(FILTERS));
  await expect(searchButton(app)).toHaveText('See 100+ homes');
  await expect(app.byId('saved-tab')).toBeHidden();

  // Any finite first total is less than Infinity, so the first choice needs no case of its own.
  let last = { path: '', total: Infinity };
  for (const action of [
    () => choose(app, 'Bedrooms, minimum', '2'),
    () => choose(app, 'Bedrooms, maximum', '4'),
    () => choose(app, 'Price range, maximum', '£600,000'),
    () => flip(app, 'Garden'),
  ]) {
    const count = await countAfter(app, action);
    expect(count.total).toBeLessThan(last.total);
    // The limit itself is still shown as a number: a total of 100 reads "See 100 homes", and 101
    // reads "See 100+ homes".
    await expect(searchButton(app)).toHaveText(`See ${count.total > 100 ? '100+' : count.total} homes`);
    last = count;
  }
  // The last path must hold all four, which shows that a later choice does not push out an earlier
  // one.
  for (const choice of ['beds_min=2', 'beds_max=4', 'price_max=600000', 'feature=has_garden'])
    expect(last.path).toContain(choice);

  await searchButton(app).click();
  await expect(app.byId(/^billsIncluded-\d+$/)).toHaveText([
    'Filter',
    'For sale',
    '2 - 4 beds',
    'Up to £600,000',
    'Garden',
  ]);
  await expect(app.byId('saved-tab')).toBeVisible();

  await app.byId('billsIncluded-0').click();
  // There is no case for "100+" here, so the four choices together must bring the total down to
  // 100 or less.
  await expect(searchButton(app)).toHaveText(`See ${last.total} homes`);
  await expect(page.getByRole('tab', { name: 'For sale' })).toBeInViewport();
  await expect(app.byId('saved-tab')).toBeHidden();
  await app.button('Go back').click();
  await expect(app.byId('saved-tab')).toBeVisible();
});

/**
 * The first part is matched as a substring of the counted path, so a short value also matches a
 * longer one: 'price_max=2000' would be found in 'price_max=200000'.
 */
type Step = [inPath: string, action: (app: DemoApp) => Promise<unknown>];

/**
 * The steps run in this order on one form, and their choices add up. A maximum of 2 bathrooms is
 * chosen before a minimum of 5, and the path must then hold baths_min=2: the minimum is held to
 * the maximum.
 */
const SHARED_STEPS: Step[] = [
  ['radius=3', (app) => choose(app, 'Search radius', 'Within 3 miles')],
  ['beds_min=0', (app) => choose(app, 'Bedrooms, minimum', 'Studio')],
  ['beds_max=3', (app) => choose(app, 'Bedrooms, maximum', '3')],
  ['baths_max=2', (app) => choose(app, 'Bathrooms, maximum', '2')],
  ['baths_min=2', (app) => choose(app, 'Bathrooms, minimum', '5')],
  ['size_sqft=500', (app) => choose(app, 'Floor area (sq ft)', '500+')],
  ['added=7_days', (app) => choose(app, 'Added to Quarvo', 'Last 7 days')],
  [
    'smart_tags=',
    async (app) => {
      await app.byId('Property features').click();
      // Takes the second checkbox whatever its name is, which is why the expected piece stops
      // after the equals sign.
      await app.byId('multi-select-dropdown-list').getByRole('checkbox').nth(1).press('Space');
    },
  ],
  ['property_sub_type=flats', (app) => tick(app, 'Flats')],
  ['is_retirement_home=false', (app) => threeWay(app, 'Retirement homes', 'Exclude').click()],
  ['feature=has_parking_garage', (app) => flip(app, 'Parking/garage')],
  ['keywords=loft', (app) => app.byId('native-keywords-input').fill('loft')],
];

/**
 * Each key serves as the section in the address, as a part of the counted path and in the test's
 * title. In the first list a minimum of £200,000 is followed by a maximum of £100,000, and
 * price_max=200000 is expected: the later choice is raised to the earlier one.
 */
const SECTION_STEPS: Record<string, Step[]> = {
  'for-sale': [
    ['price_min=200000', (app) => choose(app, 'Price range, minimum', '£200,000')],
    ['price_max=200000', (app) => choose(app, 'Price range, maximum', '£100,000')],
    ['incentive=own_new_rate_reducer', (app) => tick(app, 'Low deposit and low mortgage rates')],
    [
      'tenure=share_of_freehold',
      async (app) => {
        // The list has to be opened before its checkbox can be pressed.
        await app.byId('Ownership').click();
        await tick(app, 'Share of freehold');
      },
    ],
    ['new_homes=only', (app) => threeWay(app, 'New-build homes', 'Show only').click()],
    ['is_shared_ownership=false', (app) => threeWay(app, 'Shared ownership', 'Exclude').click()],
    ['is_auction=true', (app) => threeWay(app, 'Auction', 'Show only').click()],
    ['reduced_price_only=true', (app) => flip(app, 'Reduced price')],
    ['chain_free=true', (app) => flip(app, 'Chain-free')],
    ['include_sold=true', (app) => flip(app, 'Under offer or sold STC')],
  ],
  'to-rent': [
    ['price_min=500', (app) => choose(app, 'Price range, minimum', '£500 pcm')],
    ['price_max=2000', (app) => choose(app, 'Price range, maximum', '£2,000 pcm')],
    ['available_from=now', (app) => choose(app, 'Available from', 'Immediately')],
    ['furnished_state=unfurnished', (app) => choose(app, 'Furnishing', 'Unfurnished')],
    ['is_shared_accommodation=false', (app) => threeWay(app, 'House share', 'Exclude').click()],
    ['is_student_accommodation=true', (app) => threeWay(app, 'Student accommodation', 'Show only').click()],
    ['pets_allowed=true', (app) => flip(app, 'Pets allowed')],
    ['bills_included=true', (app) => flip(app, 'Bills included')],
    ['include_rented=true', (app) => flip(app, 'Show let or let agreed')],
  ],
};

for (const [section, steps] of Object.entries(SECTION_STEPS)) {
  test(`every ${section} filter changes the path, survives a restart and can be cleared`, async ({
    app,
    page,
  }) => {
    test.slow();
    let path = '';
    // Registered before the app opens, so that the first count is caught too. The variable holds
    // the path of the latest count request, which the polls below read.
    page.on('request', (request) => {
      if (isCount(request)) path = pathOf(request);
    });
    await app.open(`${FILTERS}&section=${section}`, { flags: { 'sr-4259-size-filter-app': 'on' } });
    await expect.poll(() => path).toContain(`/${section}/property/oxford/`);
    await expect(app.byId('clear-filter-button')).toBeDisabled();

    for (const [inPath, action] of [...SHARED_STEPS, ...steps]) {
      // If the piece were there already, the check after the action would pass without the action
      // having done anything. A new step must therefore bring a piece that no earlier step or
      // default has put in the path.
      expect(path).not.toContain(inPath);
      await action(app);
      await expect.poll(() => path).toContain(inPath);
    }

    const chosen = path;
    // This address names no section and no filters, so an equal path can only come from what the
    // app has kept.
    expect((await countAfter(app, () => page.goto(FILTERS))).path).toBe(chosen);

    await app.byId('clear-filter-button').click();
    await expect(app.byId('clear-filter-button')).toBeDisabled();
    // The shared steps chose "Exclude" here, so clearing has to move the choice back and not
    // merely empty the path.
    await expect(threeWay(app, 'Retirement homes', 'Include')).toHaveAttribute('aria-pressed', 'true');
    await expect(threeWay(app, 'Retirement homes', 'Exclude')).toHaveAttribute('aria-pressed', 'false');
  });
}

test('a late count never replaces a newer one, and a failed count leaves the search open', async ({
  app,
  page,
}) => {
  await countAfter(app, () => app.open(FILTERS));

  let release = () => {};
  // The function given to a promise runs at once, so release already holds the real resolve when
  // the route is set up.
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/graphql', async (route) => {
    // Holds back only the counts for a minimum of 3; the later ones go straight through and can
    // overtake them.
    if (isCount(route.request()) && pathOf(route.request()).includes('beds_min=3')) await released;
    await route.continue();
  });
  // The request is announced although the route still holds it, so late can be kept and awaited
  // after the newer count.
  const [late] = await Promise.all([page.waitForRequest(isCount), choose(app, 'Bedrooms, minimum', '3')]);
  await expect(searchButton(app)).toHaveAttribute('aria-busy', 'true');
  await expect(searchButton(app)).toBeEnabled();

  const { total } = await countAfter(app, () => choose(app, 'Bedrooms, minimum', '5'));
  release();
  // Waits until the late answer has arrived in full. Without this, the check below could pass
  // before the old count had a chance to replace the new one. The optional chaining covers a
  // request that ended without a response.
  await (await late.response())?.finished();
  await expect(searchButton(app)).toHaveText(`See ${total} homes`);

  await app.set({ switches: { searchListingsCount: 'failing' } });
  await choose(app, 'Bedrooms, minimum', '4');
  // With no number to show, the button falls back to a plain label and still leads to the results.
  await expect(searchButton(app)).toHaveText('Apply Filters');
  await expect(searchButton(app)).toBeEnabled();
});

test('travel time takes the place of the radius, and needs both of its choices', async ({ app, page }) => {
  await app.open(FILTERS);
  await choose(app, 'Search radius', 'Within 3 miles');
  await flip(app, 'Search by travel time');
  await choose(app, 'Max Travel time', '30 minutes');
  await expect(searchButton(app)).toBeDisabled();

  await choose(app, 'Transport type', 'Cycling');
  await searchButton(app).click();
  // The 3 miles chosen at the start have no chip, as the travel time has replaced them.
  await expect(app.byId(/^billsIncluded-\d+$/)).toHaveText(['Filter', 'For sale', '30 minutes by cycling']);
  // The address carries seconds: 30 minutes × 60 = 1800. The pattern also requires the duration to
  // come before the transport type.
  await expect(page).toHaveURL(/duration=1800.*transport_type=cycling/);

  await app.button('Remove 30 minutes by cycling').tap();
  await app.byId('search-bar-back-button').click();
  await expect(app.byText('Search radius')).toBeVisible();
  await expect(searchButton(app)).toBeEnabled();
});

test('the filters of a linked search go along to another place', async ({ app, page }) => {
  await app.open('/to-rent/property/bath/?beds_min=2');
  await app.byId('search-results-screen-search-bar-button').click();
  await page.getByRole('textbox').fill('oxford');
  await app.button('Oxford').click();
  await searchButton(app).click();

  await expect(page).toHaveURL(/to-rent\/property\/oxford\/\?beds_min=2/);
});

test('the buying schemes stay out of a search to rent, and leave with their chip', async ({ app, page }) => {
  await countAfter(app, () => app.open(FILTERS));
  const forSale = await countAfter(app, () => tick(app, 'Low deposit and low mortgage rates'));
  // One tick stands for both schemes, which are sent as two quoted names joined by a bar.
  expect(queryOf(forSale.path).get('keywords')).toBe(SCHEME_NAMES);

  const toRent = await countAfter(app, () => page.getByRole('tab', { name: 'To rent' }).click());
  expect(toRent.path).not.toMatch(/keywords|incentive/);

  // Nothing is ticked again, so the incentive in the address below must have been kept while the
  // other section was shown.
  await page.getByRole('tab', { name: 'For sale' }).click();
  await searchButton(app).click();
  await expect(page).toHaveURL(/incentive=/);
  await expect.poll(() => app.eventNames()).toContain('Buying Incentive Filter');

  await app.button('Remove Own New Rate Reducer, Deposit Unlock').tap();
  await expect(page).not.toHaveURL(/keywords|incentive/);
});

test('a look at homes to rent keeps the filters for buying, and the other way round', async ({
  app,
  page,
}) => {
  // A locator is looked up anew at each use, so this one reads the price of whichever section is
  // on the screen at that moment.
  const highestPrice = page.getByRole('combobox', { name: 'Price range, maximum' }).locator('option:checked');
  const chips = app.byId(/^billsIncluded-\d+$/);

  await app.open(FILTERS);
  await choose(app, 'Price range, maximum', '£500,000');
  await tick(app, 'Low deposit and low mortgage rates');
  await app.byId('Ownership').click();
  await tick(app, 'Freehold');
  await app.tab('To rent').click();
  await choose(app, 'Price range, maximum', '£2,000 pcm');
  await searchButton(app).click();
  // The price, tenure and schemes chosen for buying must leave no chip in a search to rent.
  await expect(chips).toHaveText(['Filter', 'To rent', 'Up to £2,000 pcm']);

  await page.goBack();
  await app.tab('For sale').click();
  await expect(highestPrice).toHaveText('£500,000');
  await searchButton(app).click();
  const schemes = 'Own New Rate Reducer, Deposit Unlock';
  await expect(chips).toHaveText(['Filter', 'For sale', 'Up to £500,000', 'Freehold', schemes]);

  await app.button(`Remove ${schemes}`).press('Enter');
  await app.button('Remove Freehold').press('Enter');
  await expect(chips).toHaveText(['Filter', 'For sale', 'Up to £500,000']);
  // The first chip opens the whole form, while the others open a sheet for their own filter.
  await chips.first().click();
  await app.tab('To rent').click();
  await expect(highestPrice).toHaveText('£2,000 pcm');
  // Leaves the form without searching, so the results are still those for sale when the next chip
  // is pressed.
  await page.goBack();

  // The sheet shows the section alone, so nothing that was chosen elsewhere may narrow the search.
  await chips.nth(1).click();
  await app.tab('To Rent').click();
  await app.button('Apply Filter').click();
  // The £2,000 pcm kept for renting must not come along, as the sheet gave no sign of it.
  await expect(chips).toHaveText(['Filter', 'To rent']);
});

test('a chip edits its filter above the results, which change only when it is applied', async ({
  app,
  page,
}) => {
  const chips = app.byId(/^billsIncluded-\d+$/);
  await app.open('/for-sale/property/oxford/?beds_min=2&price_max=600000&q=Oxford');

  await app.byText('At least 2 beds').click();
  await choose(app, 'Bedrooms, minimum', '5');
  await app.button('Close').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  // The chip still reads "At least 2 beds", so the 5 chosen before closing was not applied.
  await app.byText('At least 2 beds').click();
  await choose(app, 'Bedrooms, maximum', '3');
  await app.button('Apply Filter').click();
  // The new maximum of 3 joins the applied minimum of 2. Had the dropped 5 been kept, the range
  // could not read "2 - 3".
  await expect(chips).toHaveText(['Filter', 'For sale', '2 - 3 beds', 'Up to £600,000']);
  await expect(page.getByRole('dialog')).toBeHidden();

  await app.byId('billsIncluded-1').click();
  await page.getByRole('tab', { name: 'To Rent' }).click();
  await app.button('Apply Filter').click();
  // Changing the section keeps the bedrooms but drops the £600,000, which was a price for buying.
  await expect(chips).toHaveText(['Filter', 'To rent', '2 - 3 beds']);

  await app.button('Remove 2 - 3 beds').press('Enter');
  await expect(chips).toHaveText(['Filter', 'To rent']);
  await expect(page.getByRole('dialog')).toBeHidden();
  // The lookahead at the start rejects an address with "beds_" anywhere in it; the rest requires
  // the section and place to be unchanged.
  await expect(page).toHaveURL(/^(?!.*beds_).*\/to-rent\/property\/oxford\//);

  await chips.first().press('Enter');
  await expect(app.byId('clear-filter-button')).toBeDisabled();
});

test('the keywords can be edited above the results', async ({ app }) => {
  const chips = app.byId(/^billsIncluded-\d+$/);
  await app.open('/for-sale/property/oxford/?keywords=garden&q=Oxford');

  await app.byText('Keywords: garden').click();
  await app.field('Keywords').fill('loft');
  await app.button('Apply Filter').click();
  await expect(chips).toHaveText(['Filter', 'For sale', 'Keywords: loft']);
});

test.describe('with a mouse', () => {
  // Overrides the touch settings for this group alone. The tests that call tap need a context with
  // touch, so they cannot be moved in here.
  test.use({ hasTouch: false, isMobile: false });

  test('a filter opens its list inside the app', async ({ app, page }) => {
    await app.open('/for-sale/property/oxford/');
    await app.byId('billsIncluded-0').click();

    const bedrooms = page.getByRole('combobox', { name: 'Bedrooms, minimum' });
    // A real click is needed, because selectOption, which choose relies on, sets the value without
    // opening the list.
    await bedrooms.click();
    // The browser's own list would not be part of the page.
    await expect(bedrooms.getByRole('option', { name: '5', exact: true })).toBeInViewport();
    await bedrooms.getByRole('option', { name: '5', exact: true }).click();
    await expect(page).toHaveURL(/search-filters/);
    await expect(bedrooms.locator('option:checked')).toHaveText('5');
  });
});
