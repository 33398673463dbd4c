import { expect, test, type DemoApp } from './support';

const home = (app: DemoApp) => app.byId('search-tab');
const onboarding = (app: DemoApp) => app.byText('Hello, homeowner');
const box = (app: DemoApp, name: string) => app.page.getByRole('checkbox', { name });

async function stored(app: DemoApp, key: string): Promise<unknown> {
  const text = await app.page.evaluate((name) => localStorage.getItem(`quarvo/default/${name}`), key);
  return text && JSON.parse(JSON.parse(text));
}

async function sent(app: DemoApp, service: string, name: string) {
  const events = await app.events();
  return events.filter((event) => event.service === service && event.name === name).map((e) => e.payload);
}

const lastSent = async (app: DemoApp, service: string, name: string) =>
  (await sent(app, service, name)).at(-1);

async function expectPageViews(app: DemoApp, views: object[]) {
  await expect.poll(() => sent(app, 'firebase', 'viewed_page')).toMatchObject(views);
  await expect
    .poll(() => sent(app, 'rudderstack', 'Viewed Page'))
    .toMatchObject(views.map((taxonomy) => ({ taxonomy })));
}

test('a fresh install shows consent, onboarding and Search Home; the next start goes straight home', async ({
  app,
}) => {
  await app.open('/', { firstRun: true });
  await app.button('Accept all').click();

  await app.byText('Add My Home').click();
  await expect(app.byText('Address search')).toBeVisible();
  await app.button('Close').click();
  await app.button('Skip').click();

  await expect(home(app)).toBeVisible();
  expect(await stored(app, 'cookie-preference')).toEqual({
    necessary: true,
    personalised: true,
    advertising: true,
  });
  await expect.poll(() => lastSent(app, 'firebase', 'setConsent')).toMatchObject({ ad_storage: true });
  await expect
    .poll(() => sent(app, 'rudderstack', 'Save Privacy Settings'))
    .toMatchObject([{ taxonomy: { screen: 'onboardingGDPR', personalised: true, advertising: true } }]);

  await app.page.goto('/');
  await expect(home(app)).toBeVisible();
});

for (const [personalised, advertising] of [
  [false, false],
  [true, false],
  [false, true],
  [true, true],
] as const) {
  test(`personalised ${personalised}, advertising ${advertising} is stored and reaches analytics`, async ({
    app,
  }) => {
    await app.open('/', { firstRun: true });
    await app.button('Customise').click();
    await expect(box(app, 'Necessary')).toBeDisabled();
    await box(app, 'Personalised experience').setChecked(personalised);
    await box(app, 'Tailored advertising').setChecked(advertising);
    expect(await stored(app, 'cookie-preference')).toBeNull();

    await app.pressInTurn('Save');

    await expect(onboarding(app)).toBeVisible();
    expect(await stored(app, 'cookie-preference')).toEqual({ necessary: true, personalised, advertising });
    await expect.poll(() => sent(app, 'firebase', 'save_privacy_settings')).toHaveLength(1);
    expect(await lastSent(app, 'firebase', 'setConsent')).toMatchObject({
      analytics_storage: true,
      ad_storage: personalised && advertising,
    });
    await expect
      .poll(() => lastSent(app, 'rudderstack', 'identify'))
      .toMatchObject({ traits: { consent_1: true, consent_3: advertising, consent_4: personalised } });
  });
}

for (const presses of [['Accept all'], ['Customise', 'Save']]) {
  test(`a signed-in landlord who presses ${presses.join(', ')} before their record arrives stays known`, async ({
    app,
  }) => {
    let answerTheUserQuery = () => {};
    const isPressed = new Promise<void>((resolve) => (answerTheUserQuery = resolve));
    await app.page.route('**/graphql*', async (route) => {
      const { operationName } = route.request().postDataJSON();
      if (['fetchUser', 'trackedProperties'].includes(operationName)) await isPressed;
      await route.continue();
    });
    await app.open('/', { firstRun: true, account: 'landlord', switches: { fetchUserWithLists: 'failing' } });

    await app.pressInTurn(...presses);
    // An impatient second press must not save twice.
    await app.page.keyboard.press('Enter');
    answerTheUserQuery();

    await expect(home(app)).toBeVisible();
    await expect.poll(() => sent(app, 'firebase', 'save_privacy_settings')).toHaveLength(1);
    expect(await sent(app, 'firebase', 'setUserId')).toEqual([{ id: expect.any(String) }]);
  });
}

test('onboarding is shown once, even to someone who closes the app on it', async ({ app }) => {
  const consent = JSON.stringify({ necessary: true, personalised: false, advertising: false });
  const storage = { 'quarvo/default/cookie-preference': JSON.stringify(consent) };
  await app.open('/', { firstRun: true, storage });
  await expect(onboarding(app)).toBeVisible();
  await expect(app.button('Go back')).toBeHidden();
  await expect.poll(() => stored(app, 'is-user-onboarded')).toBe(true);

  await app.page.goto('/');
  await expect(home(app)).toBeVisible();

  // Nor does it follow when consent has to be asked for again.
  await app.page.evaluate(() => localStorage.removeItem('quarvo/default/cookie-preference'));
  await app.page.goto('/');
  await app.button('Accept all').click();
  await expect(home(app)).toBeVisible();
});

test('consent can be given while the API is failing', async ({ app }) => {
  await app.open('/', { firstRun: true, switches: { '*': 'failing' } });
  await app.button('Accept all').click();

  await expect(onboarding(app)).toBeVisible();
});

test('later on, the settings show the stored choice and saving goes back', async ({ app }) => {
  const link = app.byId('account-screen-privacy-settings-button');
  await app.open('/account');
  await link.click();
  await app.byId('advertising').click();
  await app.button('Save').click();

  await expect(link).toBeVisible();
  expect(await stored(app, 'cookie-preference')).toEqual({
    necessary: true,
    personalised: true,
    advertising: false,
  });
});

test('each sink gets one page view whenever a screen gains focus', async ({ app }) => {
  const consent = { screen: 'onboardingGDPR', activity: 'onboarding' };
  const settings = { screen: 'privacySettings', activity: 'account' };
  const notice = { screen: 'privacyPolicy', activity: 'account', section: 'account' };
  const invitation = { screen: 'myHomeOnboarding', activity: 'onboarding', section: 'my_home' };
  const postcode = { ...invitation, screen: 'myHomePostcodeSelection' };

  await app.open('/', { firstRun: true });
  for (const name of [
    'Privacy notice',
    'Go back',
    'Customise',
    'Privacy notice',
    'Go back',
    'Save',
    'Next',
    'Close',
  ]) {
    await app.button(name).click();
  }

  await expectPageViews(app, [
    consent,
    consent,
    settings,
    notice,
    settings,
    invitation,
    postcode,
    invitation,
  ]);
});

test('a legal page that cannot load says so, and loads when tried again', async ({ app }) => {
  await app.open('/legal?path=terms', { switches: { content: 'failing' } });
  await expect(app.byText('Something went wrong')).toBeVisible();

  await app.set({ switches: { content: null } });
  await app.button('Try again').click();

  await expect(app.byText('Terms of use')).toBeVisible();
  await expect(app.byText('Using Quarvo')).toBeVisible();
});

test('both policies can be read before consenting', async ({ app }) => {
  await app.open('/', { firstRun: true });
  await app.button('Customise').click();

  await app.button('Cookie policy').click();
  const policy = app.byId('Web View').contentFrame();
  await expect(policy.getByRole('heading', { name: 'Cookie policy' })).toBeVisible();
  await app.button('Go back').click();

  await app.button('Privacy notice').click();
  await expect(app.byText('How we look after your information')).toBeVisible();
});
