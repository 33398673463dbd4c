/*
 * Covers the life of a home in My Home: adding it, choosing between several, removing it and
 * refining its estimate, and then how the screen scrolls. The tests choose an account and, where a
 * failure matters, a switch that makes one operation fail or come back empty; setting the switch
 * to null lifts it midway. The scrolling tests measure positions in whole pixels and compare them
 * with a baseline taken earlier in the same test.
 */
import { expect, test, type DemoApp } from './support';

const switcher = (app: DemoApp) => app.button(/^Property switcher/);

/**
 * Removes whichever home is selected. The action sheet must be closed beforehand, so a caller that
 * removes two in a row waits for the first sheet to go.
 */
async function removeShownHome(app: DemoApp) {
  await app.button('Actions').click();
  await app.button('Remove property from My Home').click();
}

test('a visitor adds a home, signs in on the way, and sees what it is worth', async ({ app, page }) => {
  await app.open('/my-home');
  await app.button("See my home's value").click();
  // Typed in lower case and without a space, while the address offered below carries AB1 2CD.
  await app.field('Postcode').fill('ab12cd');
  await app.pressInTurn('Look up postcode', '1 Meadow Close, Oxford, AB1 2CD');

  // Read while the form is still on screen. The consent saved later must repeat this sentence word
  // for word, so the record matches what the user saw.
  const sentence = await app.byText(/^You'll get a monthly valuation/).innerText();
  await app.button('Add My Home').click();
  // Set up before signing in, because the save follows from the sign-in without a second press of
  // the button.
  const save = page.waitForRequest((request) => request.postData()?.includes('saveTrackedProperty') ?? false);
  await app.signIn('owner@example.com');
  await app.button('Allow').click();
  expect((await save).postDataJSON().variables.trackedProperty).toMatchObject({
    relationship: 'HOMEOWNER',
    consents: { email: { consentId: '7', consentText: sentence, hasConsented: true } },
  });

  await expect(app.byText('Mortgage situation')).toBeVisible();
  await app.byText('No').click();
  await app.button('Next').click();
  await expect(switcher(app)).toContainText('1 Meadow Close');
  await expect(app.byId('estimate-value')).toHaveText(/^£4\d\d,\d{3}$/);

  // What is done is not done again.
  await page.goBack();
  await expect(page).toHaveURL(/health/);
});

test('a home that is not stored after signing in on the way can be added again', async ({ app }) => {
  await app.open('/my-home', { switches: { saveTrackedProperty: 'empty' } });
  await app.button("See my home's value").click();
  await app.field('Postcode').fill('ab12cd');
  await app.pressInTurn('Look up postcode', '1 Meadow Close, Oxford, AB1 2CD');
  await app.button('Add My Home').click();
  await app.signIn('owner@example.com');
  await app.button('Allow').click();

  await expect(app).toHaveSaid('Something went wrong');
  // The form comes back with the address still chosen, so trying again does not need another
  // postcode search.
  await expect(app.byId('property-address')).toContainText('1 Meadow Close');

  await app.set({ switches: { saveTrackedProperty: null } });
  await app.button('Add My Home').click();
  await expect(app).toHaveSaid('Property added');
  await expect(app.byText('Mortgage situation')).toBeVisible();
});

test('a home beyond the twelfth can be picked, outlasts a restart, and takes over after a removal', async ({
  app,
  page,
}) => {
  await app.open('/my-home', { account: 'mover' });
  await expect(app.byText('Unlock sale potential')).toBeVisible();

  await switcher(app).click();
  await page.getByRole('radio', { name: /Lonsdale Road/ }).click();
  await expect(switcher(app)).toContainText('2 Lonsdale Road');
  // The choice has to be read back after a reload, not just kept in memory.
  await page.reload();
  await expect(switcher(app)).toContainText('2 Lonsdale Road');

  await switcher(app).click();
  await page.getByRole('radio', { name: /Lime Walk/ }).click();
  await expect(switcher(app)).toContainText('52 Lime Walk');
  await removeShownHome(app);
  // Lonsdale Road was the home chosen before Lime Walk, and it takes over when Lime Walk is
  // removed.
  await expect(switcher(app)).toContainText('2 Lonsdale Road');

  // Waits until the first sheet has left the document, so that the next presses act on a freshly
  // opened one.
  await expect(app.byId('property-actions-action-sheet-content')).toHaveCount(0);
  await removeShownHome(app);
  await expect(app.byText('Want to know what your home is worth?')).toBeVisible();
});

test('an owner whose home does not load can turn to the others', async ({ app, page }) => {
  await app.open('/my-home', { account: 'mover', switches: { myHomeProperty: 'failing' } });
  await expect(app.byText('We couldn’t load your home.')).toBeVisible();

  // The fault is lifted before the other home is picked. What is tested is that the switcher still
  // works while the first home shows an error.
  await app.set({ switches: { myHomeProperty: null } });
  await switcher(app).click();
  await page.getByRole('radio', { name: /Lonsdale Road/ }).click();
  await expect(switcher(app)).toContainText('2 Lonsdale Road');
});

test('My Home stays where it was when the estimate has changed', async ({ app }) => {
  await app.open('/my-home', { account: 'seller' });
  const estimate = app.byId('estimate-value');
  const before = await estimate.innerText();
  const opener = app.button('Build your estimate');
  await opener.scrollIntoViewIfNeeded();
  // Rounding keeps fractions of a pixel from failing the exact comparison at the end.
  const top = async () => Math.round((await opener.boundingBox())!.y);
  const place = await top();
  await opener.click();
  await app.choose('House');
  await app.choose('Detached');
  await app.page.getByRole('checkbox').click();
  await app.pressInTurn('Continue', 'No', 'Yes', 'Yes', 'Yes', 'Next', 'Confirm Selection');

  // The new figure must be on screen first, otherwise the position would be compared before
  // anything could have shifted it.
  await expect(estimate).not.toHaveText(before);
  // A late scroll or layout change gets a second to show itself, since the position is then read
  // just once.
  await app.page.waitForTimeout(1000);
  expect(await top()).toBe(place);
});

test('the header folds by wheel and finger on every tab, and the app then rests', async ({ app, page }) => {
  await app.open('/my-home', { account: 'owner' });
  await expect(app.byId('buyer-demand')).toBeVisible();
  // Filtering by a tab's name picks out this tab list from others on the page.
  const bar = page.getByRole('tablist').filter({ hasText: 'Sell' });
  const barTop = async () => Math.round((await bar.boundingBox())!.y);
  const open = await barTop();

  // Over the header, which is no part of the scroll view.
  await bar.hover();
  await page.mouse.wheel(0, 600);
  await expect.poll(barTop).toBeLessThan(10);
  const folded = await barTop();

  // The header must stay folded at the same height on each tab, after half a second in which it
  // could have sprung open.
  for (const tab of await bar.getByRole('tab').all()) {
    await tab.click();
    await page.waitForTimeout(500);
    expect(await barTop()).toBe(folded);
  }
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -2000);
  await expect.poll(barTop).toBe(open);

  // Drags the header itself upwards. With the bar at 300, the finger goes from 280 to 10 and the
  // bar must end above 200. The second swipe, over the content, completes the fold.
  await app.swipe({ x: 40, y: open - 20 }, { x: 40, y: 10 });
  await expect.poll(barTop).toBeLessThan(open - 100);
  await app.swipe({ x: 200, y: 700 }, { x: 200, y: 300 });
  await expect.poll(barTop).toBe(folded);

  await bar.getByRole('tab', { name: 'Sell' }).click();
  const countRules = () =>
    page.evaluate(() => [...document.styleSheets].reduce((sum, sheet) => sum + sheet.cssRules.length, 0));
  const requests: string[] = [];
  // Attached after the earlier loading, so the list holds just the requests caused by the steps
  // below.
  page.on('request', (request) => request.url().includes('graphql') && requests.push(request.url()));
  await page.getByRole('radio', { name: '12 Months' }).click();
  // Taken after the first change of period, so styles added by that change belong to the baseline.
  // The second change and the scroll must then add no rules and send no GraphQL requests.
  const rules = await countRules();
  await page.getByRole('radio', { name: '6 Months' }).click();
  await page.mouse.wheel(0, -2000);
  await page.waitForTimeout(1000);
  expect(await countRules()).toBe(rules);
  expect(requests).toEqual([]);
});

test('a finger turns the tabs, and a script that scrolls does not', async ({ app, page }) => {
  await app.open('/my-home', { account: 'seller' });
  await expect(app.byId('buyer-demand')).toBeInViewport();
  await page
    .getByTestId('scene-skeleton')
    .last()
    .evaluate((scene) => scene.scrollIntoView());
  // The script has tried to bring another tab's scene into view, and the current one must still be
  // showing. The swipe below, 290 pixels to the left, does turn the tab.
  await expect(app.byId('buyer-demand')).toBeInViewport();

  await app.swipe({ x: 350, y: 600 }, { x: 60, y: 600 });
  await expect(app.tab('Mortgage & Equity')).toHaveAttribute('aria-selected', 'true');
});
