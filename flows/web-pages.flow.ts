import { expect, test, type DemoApp } from './support';

const webPage = (app: DemoApp) => app.byId('Web View').contentFrame();

async function openFindAgents(app: DemoApp) {
  await app.open('/sample?of=find-agents', { account: 'owner' });
  await expect(webPage(app).getByText('Signed in as owner@example.com')).toBeVisible();
  return (name: string) => webPage(app).getByRole('link', { name }).click();
}

test('a signed-in page gets the session, talks to the app, and has each link go its own way', async ({
  app,
  page,
}) => {
  const follow = await openFindAgents(app);
  await expect(webPage(app).locator('header')).toBeHidden();

  await webPage(app).getByRole('button', { name: 'Request a valuation' }).first().click();
  await expect.poll(() => app.eventNames()).toContain('Agent Valuation Requested');

  await follow('Sign in');
  await follow('An advert');
  const opened = page.context().waitForEvent('page');
  await follow('Terms of use');
  await (await opened).close();
  await expect(webPage(app).getByRole('button', { name: 'Requested' })).toBeVisible();
  const timesOutside = async () => (await app.eventNames()).filter((name) => name.includes('outside')).length;
  await expect.poll(timesOutside).toBe(1);

  await follow('A home for sale nearby');
  await expect(page).toHaveURL(/listing-details/);
});

test('another site loads in the view, and back leads to the page before, then off the screen', async ({
  app,
  page,
}) => {
  const follow = await openFindAgents(app);
  const lender = webPage(app).getByRole('heading', { name: 'See what you could borrow' });

  for (const goBack of [() => app.button('Go back').click(), () => page.goBack()]) {
    await follow('A lender’s site');
    await expect(lender).toBeVisible();
    await goBack();
    await expect(webPage(app).getByText('Signed in as owner@example.com')).toBeVisible();
  }

  await page.goBack();
  await expect(app.byId('Web View')).toHaveCount(0);
  await expect(page).not.toHaveURL(/web-view/);
});

test('once nobody is signed in, pages keep the consent and lose the session', async ({ app, page }) => {
  const cookieNames = async () => (await page.context().cookies()).map(({ name }) => name).sort();
  await openFindAgents(app);
  expect(await cookieNames()).toEqual(expect.arrayContaining(['quarvosid', 'quarvopsid']));

  await app.open('/sample?of=help-centre', { switches: { pages: 'unreachable' } });
  await expect(app.byText("This page didn't load")).toBeVisible();
  await app.set({ switches: { pages: null } });
  await app.button('Try again').click();

  await expect(webPage(app).getByRole('heading', { name: 'How can we help?' })).toBeVisible();
  expect(await cookieNames()).toEqual(['cookie_consents', 'demo-sandbox', 'hide_cookie_banner']);
});

test('the link on strong passwords opens its article outside the app', async ({ app, page }) => {
  await app.open('/change-password', { account: 'owner' });
  const article = page.context().waitForEvent('page');
  await page.getByRole('link', { name: 'How to create a strong password' }).click();
  await expect((await article).getByRole('heading', { name: 'Manage your Quarvo password' })).toBeVisible();
});
