import { expect, openSender, test, type DemoApp, type DemoSettings } from './support';

/** A device with a session, on which the server doesn't say who that is. */

type Fault = NonNullable<NonNullable<DemoSettings['switches']>[string]>;

const RESULTS = '/for-sale/property/oxford/';

const userQueries = (fault: Fault | null) => ({
  fetchUser: fault,
  fetchUserWithLists: fault,
  fetchUserLoggedInWithFavourites: fault,
  housePricesTrackedProperties: fault,
  trackedProperties: fault,
});

const pressOnCard = (app: DemoApp, name: string) =>
  app
    .byId('search-result-listing-card-0')
    .getByRole('button', { name, exact: true })
    .click({ timeout: 30_000 });

const PRESSES: [name: string, press: (app: DemoApp) => Promise<void>, happens: (app: DemoApp) => unknown][] =
  [
    [
      'the heart',
      (app) => pressOnCard(app, 'save listing'),
      // Its colour waits for the list of favourites, which is the user's too.
      (app) => expect.poll(() => app.eventNames()).toContain('Save Listing'),
    ],
    [
      'the hide button',
      (app) => pressOnCard(app, 'Hide listing'),
      (app) => expect(app.button('Submit')).toBeVisible(),
    ],
    [
      '"Save search"',
      (app) => app.button('Save search').click(),
      (app) => expect(app.button('Save my search')).toBeVisible(),
    ],
  ];

for (const [name, press, happens] of PRESSES) {
  for (const fault of ['failing', 'slow'] as const) {
    test(`${name} works at once while the user query is ${fault}`, async ({ app, page }) => {
      await app.open(RESULTS, { account: 'newcomer', switches: userQueries(fault) });
      await press(app);
      await happens(app);
      await expect(page).toHaveURL(/for-sale\/property\/oxford/);
    });
  }
}

test('so does "Track property"', async ({ app }) => {
  await app.open('/property-details?uprn=105', { account: 'newcomer', switches: userQueries('failing') });
  await app.button('Track').click();
  await app.button('Track property').click();
  await expect(app.byText('Property relationship')).toBeVisible();
});

test('the home screen does not invite a user to register', async ({ app }) => {
  await app.open('/search-home', { account: 'owner', switches: userQueries('failing') });
  await expect(app.byText('Something went wrong')).toBeVisible();

  // Which learns that somebody is signed in, and no more.
  await app.set({ switches: { housePricesTrackedProperties: null } });
  await app.tab('Prices').click();
  await expect(app.byText(/Cricket Road/).first()).toBeVisible();
  await app.tab('Search').click();
  await expect(app.byText('Something went wrong')).toBeVisible();
  await expect(app.button('Register')).toHaveCount(0);

  await app.set({ switches: userQueries(null) });
  // Gone by then if the tab's own question is answered first.
  await app
    .button('Try again')
    .click({ timeout: 3000 })
    .catch(() => undefined);
  await expect(app.byText('For you')).toBeVisible();
});

test('a start from a property alert shows its homes', async ({ app, page }) => {
  await app.open('/search-home', { account: 'owner', switches: userQueries('failing') });
  await expect(app.byId('search-tab')).toBeVisible();
  const sender = await openSender(app, 'Starting');
  await sender.press('Send an alert');
  await expect(page).toHaveURL('/new-listings');
});

test('an account link reaches its screen', async ({ app, page }) => {
  await app.open('/myaccount/my-home/', { account: 'owner', switches: userQueries('failing') });
  await expect(page).toHaveURL('/my-home');
  await expect(app.byText(/Cricket Road/).first()).toBeVisible();
});

test('a heart pressed before the sign-in is red, though the user query after it fails', async ({ app }) => {
  await app.open(RESULTS);
  await pressOnCard(app, 'save listing');
  await app.set({ switches: { fetchUserWithLists: 'failing' } });
  await app.signIn('newcomer@example.com');

  await expect(app.button('un-save listing')).toHaveCount(1);
  const signIn = async () =>
    (await app.events()).find(({ service, name }) => service === 'rudderstack' && name === 'Sign In');
  await expect.poll(signIn).toBeDefined();
  expect(JSON.stringify(await signIn())).not.toContain('signed out');
});
