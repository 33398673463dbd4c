import type { Request } from '@playwright/test';

import { expect, openSender, test, type DemoApp } from './support';

async function openAtHome(app: DemoApp, options?: Parameters<DemoApp['open']>[1]) {
  await app.open('/search-home', options);
  await expect(app.byId('search-tab')).toBeVisible();
}

const linkEvents = async (app: DemoApp) =>
  (await app.events())
    .filter(({ service, name }) => service === 'rudderstack' && /^(Deeplink|Push) /.test(name))
    .map(({ name }) => name);

test('an address of the web site opens its screen, and back leads to its tab', async ({ app, page }) => {
  await app.open('/for-sale/details/70000001/?utm_source=friend');
  await expect(page).toHaveURL('/listing-details?listingId=70000001');

  await app.button('Go back').click();

  await expect(page).toHaveURL('/search-home');
  await expect
    .poll(() => linkEvents(app))
    .toEqual(['Deeplink Received', 'Deeplink Matched', 'Deeplink Opened']);
});

test('a running app follows links, and stays where it is after those that fail', async ({ app, page }) => {
  await openAtHome(app, { account: 'owner' });
  const sender = await openSender(app, 'Running');

  await sender.send('Click-tracked, by way of sign-in');
  await expect(page).toHaveURL('/my-home');

  await sender.send('A look-alike host');
  await expect(app).toHaveSaid('We couldn’t open that link.');
  await sender.send('Nonsense');
  await sender.send('A search that fails');
  await expect(app.byText('We couldn’t open that link.')).toBeHidden();
  await expect(app).toHaveSaid('Something went wrong');
  await expect(page).toHaveURL('/my-home');

  await sender.send('A search by weekly rent');
  await expect(app.byText(/£1,733 pcm/).first()).toBeVisible();
  await expect(page).toHaveURL(/\/to-rent\/property\/oxford\//);
  await expect(page).toHaveTitle('Search Results · Quarvo');

  await app.byId('search-results-screen').getByRole('button', { name: /back/i }).click();
  await expect(page).toHaveURL('/search-home');
});

const HOSTILE_LINKS: [path: string, address: RegExp][] = [
  ['/for-sale/details/99999999999999999999/', /listing-details/],
  [`/for-sale/calculators/mortgage-calculator/?price=${'9'.repeat(400)}`, /mortgage-calculator/],
  ['/house-prices/__proto__/', /house-prices-results/],
  ['/myaccount/my-home/uprn/999/local-area/', /local-activity-map/],
  ['/for-sale/contact//', /listing-details/],
  ['/myaccount/%00/', /search-home/],
];

test('links with nonsense in them lead to screens that make sense and let go', async ({ app, page }) => {
  await openAtHome(app, { account: 'owner' });
  const sender = await openSender(app, 'Running');

  for (const [path, address] of HOSTILE_LINKS) {
    await sender.sendPath(path);
    await expect(page).toHaveURL(address);
    const wayOut = app.byId('search-tab').or(app.button('Go back').filter({ visible: true }));
    await expect(wayOut.first()).toBeVisible();
    await expect(app.byId('error-fallback-illustration')).toHaveCount(0);
    await expect(app.byText(/\b(undefined|NaN)\b|\[object /)).toHaveCount(0);
  }
});

test('a starting app opens a marketing push, and the page it was installed from', async ({ app, page }) => {
  await openAtHome(app, { account: 'owner' });
  const sender = await openSender(app, 'Starting');

  await sender.send('A listing', 'As a marketing push');
  await expect(page).toHaveURL('/listing-details?listingId=70000001');
  await expect.poll(() => linkEvents(app)).toContain('Deeplink Resolved');

  await sender.press('Start from the store');
  await expect(page).toHaveURL(/\/for-sale\/property\/oxford\//);
});

test('a starting app opens an alert, and goes home after a broken one', async ({ app, page }) => {
  await openAtHome(app, { account: 'owner' });
  const sender = await openSender(app, 'Starting');

  await sender.press('Send an alert');
  await expect(page).toHaveURL('/new-listings');

  await sender.press('Send a broken one');
  await expect(page).toHaveURL('/search-home');
});

test('the cross of an alert leads home from the results of a link', async ({ app, page }) => {
  await openAtHome(app, { account: 'owner' });
  const sender = await openSender(app, 'Running');
  await sender.send('A search by weekly rent');
  await expect(app.byId('search-results-screen')).toBeVisible();
  await sender.press('Send an alert');

  await app.byId('header-right-icon-button').click();
  await expect(app.byId('Search Screen Search Bar')).toBeVisible();

  await app.tab('Search').click();
  await expect(page).toHaveURL('/search-home');
});

test('back from an alert leads through each step to what the user was doing', async ({ app, page }) => {
  await app.openListing(70000001, { account: 'owner' });
  const sender = await openSender(app, 'Running');
  await sender.press('Send an alert');
  await app.byId('listing-card').first().click();
  await expect(page).toHaveURL(/listing-details/);
  const home = page.url();
  expect(home).not.toContain('70000001');
  await app.byId('listing-details-screen-agent-email-button').click();
  await app.field('Full name').fill('Zoë');

  await sender.press('Send an alert');
  await expect(page).toHaveURL('/new-listings');
  await page.goBack();
  await expect(app.field('Full name')).toHaveValue('Zoë');

  for (const address of [home, '/new-listings', '/listing-details?listingId=70000001']) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
});

test("the next alert's “Show all” brings the homes that hold now, from the top", async ({ app, page }) => {
  await openAtHome(app, { account: 'owner' });
  const sender = await openSender(app, 'Running');
  const searches: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('"searchListingsApp"')) searches.push(request.postData()!);
  });
  const firstHome = app.byId('search-result-listing-card-0');

  for (const count of [1, 2]) {
    await sender.press('Send an alert');
    await app.pressInTurn('Show all');
    await expect(firstHome).toBeInViewport();
    expect(searches).toHaveLength(count);
    await app.byId('search-result-listing-card-2').evaluate((home) => home.scrollIntoView());
    await expect(firstHome).not.toBeInViewport();
  }
});

test('signed out, a launching alert asks for sign-in above the home screen', async ({ app, page }) => {
  await openAtHome(app);
  const sender = await openSender(app, 'Starting');

  await sender.press('Send an alert');
  await expect(page).toHaveURL(/\/authentication/);
  await app.button(/^(Close|Go back)$/).click();

  await expect(app.byId('search-tab')).toBeVisible();
});

test('an account link closes an open sheet, and reaches its screen through sign-in', async ({
  app,
  page,
}) => {
  await app.open('/for-sale/property/oxford/');
  await app.byId('sort-button').click();
  const sender = await openSender(app, 'Running');

  await sender.send('Buyer demand');
  await app.signIn('owner@example.com');
  await app.button('Allow').click();

  await expect(page).toHaveURL('/buyer-demand?uprn=105');
  await app.byId('screen-header-back-button').click();
  await expect(page).toHaveURL('/my-home');
});

test("an alert closes a screen's own sheet", async ({ app, page }) => {
  await app.open('/for-sale/', { account: 'owner' });
  await app.button('More information about buying schemes').click();
  await expect(app.byText('Savings filter')).toBeInViewport();
  const sender = await openSender(app, 'Running');

  await sender.press('Send an alert');

  await expect(page).toHaveURL('/new-listings');
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a launching search that fails ends at home, with a toast', async ({ app, page }) => {
  await app.open('/for-sale/houses/atlantis/');

  await expect(app).toHaveSaid('Something went wrong');
  await expect(page).toHaveURL('/search-home');
});

test('a link that leads nowhere costs nobody what they were typing', async ({ app }) => {
  await app.openListing(70000001);
  await app.byId('listing-details-screen-agent-email-button').click();
  await app.field('Full name').fill('Zoë');
  const sender = await openSender(app, 'Running');
  await app.set({ switches: { links: 'failing' } });

  await sender.sendPath('https://app.quarvo.example/?token=oxford.1');

  await expect(app).toHaveSaid('We couldn’t open that link.');
  await expect(app.field('Full name')).toHaveValue('Zoë');
});

test('a hanging API and link service hold the splash no longer than one of them', async ({ app }) => {
  await app.open('/', { switches: { '*': 'slow', links: 'slow' } });
  await expect(app.byId('splash-screen')).toBeVisible();

  await expect(app.byId('search-tab')).toBeVisible({ timeout: 7000 });
});

test('a slow search leaves the splash, and back from its spinner drops it', async ({ app, page }) => {
  const isLinkedSearch = (request: Request) =>
    request.postData()?.includes('/for-sale/houses/oxford') ?? false;
  let answer = () => {};
  await page.route('**/graphql*', async (route) => {
    if (isLinkedSearch(route.request())) await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  await app.open('/for-sale/houses/oxford/');
  await expect(app.byId('loading-overlay')).toBeVisible({ timeout: 10_000 });

  await page.goBack();
  await app.byId('account-tab').click();
  const answered = page.waitForEvent('requestfinished', isLinkedSearch);
  answer();
  await answered;

  await expect(page).toHaveTitle(/Account/);
  await expect(app.byId('account-tab')).toBeVisible();
});
