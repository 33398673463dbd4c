import { expect, test, type DemoApp, type DemoSettings } from './support';

/** All waits share seven seconds; the rest is room for a busy machine. */
const WORST_START = { timeout: 25_000 };

const SERVICES = [
  'flags',
  'remote-config',
  'rudderstack',
  'firebase',
  'amplitude',
  'sentry',
  'google-sign-in',
];

type Switches = NonNullable<DemoSettings['switches']>;

const everyService = (fault: Switches[string]): Switches =>
  Object.fromEntries(SERVICES.map((service) => [service, fault]));

const home = (app: DemoApp) => app.byId('search-tab');

/** Runs in the page, before the bundle: counts the modules that it has registered and run. */
function countModulesRun() {
  type Factory = (...args: unknown[]) => unknown;
  type Define = (factory: Factory, ...rest: unknown[]) => void;
  let define: Define | undefined;
  let modulesRun = 0;

  const defineCounted: Define = (factory, ...rest) =>
    define?.(
      (...args) => {
        modulesRun += 1;
        return factory(...args);
      },
      ...rest,
    );
  Object.defineProperties(globalThis, {
    __d: { get: () => defineCounted, set: (bundlers: Define) => (define = bundlers) },
    modulesRun: { get: () => modulesRun },
  });
}

const FAULTS: Record<string, Switches> = {
  'the user query cut off': { fetchUserWithLists: 'unreachable' },
  'the API slow': { '*': 'slow' },
  'the API failing': { '*': 'failing' },
  'every outside service failing': everyService('failing'),
  'the API and every outside service hanging': { '*': 'slow', ...everyService('slow') },
};

for (const [situation, switches] of Object.entries(FAULTS)) {
  test(`the app gets past its splash with ${situation}`, async ({ app }) => {
    await app.open('/', { account: 'owner', switches });

    await expect(home(app)).toBeVisible(WORST_START);
  });
}

test('most of the code waits until it is used', async ({ app }) => {
  test.skip(Boolean(process.env.FLOWS_ORIGIN), 'The development bundler runs other modules than a build.');
  await app.page.addInitScript(countModulesRun);

  await app.open('/');
  await expect(home(app)).toBeVisible();

  const modulesRun = await app.page.evaluate(() => Reflect.get(globalThis, 'modulesRun'));
  expect(modulesRun).toBeGreaterThan(500);
  // If it jumps, look for a new import of an Expo package below many modules: see docs/workarounds.md, `italic-text`.
  expect(modulesRun).toBeLessThan(1300);
});

test('storage full of rubbish starts like a fresh install', async ({ app }) => {
  const keys = [
    'cookie-preference',
    'is-user-onboarded',
    'persisted-anonymous-id',
    'first_time_init_completed',
    'apollo-my-home-uprn',
    'contacted-listings',
    'app.theme-scheme',
    'tooltips',
    'userAgent',
    'persist:quarvo-search',
    'persist:quarvo-search-filters',
  ];
  const rubbish = ['{"broken', '"{\\"broken"', '"[7]"'];

  for (const value of rubbish) {
    await app.open('/', { storage: Object.fromEntries(keys.map((key) => [`quarvo/default/${key}`, value])) });
    await expect(app.byText('Your privacy')).toBeVisible();
  }
});

test('a browser that blocks storage starts like a fresh install', async ({ app, page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('Access is denied.', 'SecurityError');
      },
    });
  });
  await page.goto('/');
  await expect(app.byText('Your privacy')).toBeVisible();
});

test('an offline start says so, and goes home when the network is back', async ({ app }) => {
  await app.open('/', { switches: { '*': 'unreachable' } });
  await expect(app.byText('No internet connection')).toBeVisible();

  await app.set({ switches: { '*': null } });

  await expect(home(app)).toBeVisible();
  await expect(app.byText('No internet connection')).toBeHidden();
});

for (const [situation, switches] of Object.entries<Switches>({
  'without network': { '*': 'unreachable' },
  'with a failing API': { '*': 'failing' },
})) {
  test(`after a start ${situation} the user is asked for again`, async ({ app }) => {
    await app.open('/', { account: 'owner', switches });
    const failure = app.byText('Something went wrong');
    await expect(failure.or(app.byText('No internet connection')).first()).toBeVisible();

    await app.set({ switches: { '*': null } });

    await expect(home(app)).toBeVisible();
    await app.tab('Prices').click();
    await app.tab('Search').click();
    await expect(failure).toBeHidden(WORST_START);
    await app.byId('Search Screen Search Bar').click();
    await expect.poll(async () => JSON.stringify(await app.events())).toContain('"signed in"');
  });
}

test('an app older than the minimum version shows only the update screen', async ({ app }) => {
  await app.open('/search-home', { remoteConfig: { minimum_app_version: '99.0.0' } });

  await expect(app.button('Update now')).toBeVisible();
  await expect(home(app)).toBeHidden();
});

test('a crash is reported, and "Try again" goes home instead of crashing again', async ({ app }) => {
  await app.open('/crash');
  await app.button('Try again').click();

  await expect(home(app)).toBeVisible();
  await expect
    .poll(async () => (await app.events()).filter(({ service }) => service === 'sentry'))
    .toMatchObject([{ name: 'exception', payload: { extra: { componentStack: expect.any(String) } } }]);
});

test('a screen whose script could not be fetched offers a way back, and "Try again" fetches it', async ({
  app,
  page,
}) => {
  const secondScript = /late-components/;
  const address = '/authentication?authenticationType=sign-in';
  await page.route(secondScript, (route) => route.abort());

  await app.open(address);
  await app.button('Go back').click();
  await expect(home(app)).toBeVisible();
  await expect(app.byText('Something went wrong')).toBeHidden();

  await app.open(address);
  await expect(app.byText('Something went wrong')).toBeVisible();
  await page.unroute(secondScript);
  await app.button('Try again').click();
  await expect(page.getByRole('textbox')).toBeVisible();
});
