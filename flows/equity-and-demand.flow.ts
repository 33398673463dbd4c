import { UPRNS } from '../demo/world/sold-homes';
import { expect, test, type DemoApp } from './support';

const TAB = '/my-home?initialTab=Mortgage+%26+Equity';

const link = (app: DemoApp, name: string) => app.page.getByRole('link', { name, exact: true });
const field = (app: DemoApp, label: string) =>
  app.page.getByLabel(label, { exact: true }).filter({ visible: true });

test('equity that is worked out shows on the gauge, and one step back on the tab', async ({ app, page }) => {
  await app.open(TAB, { account: 'homeowner' });
  await link(app, 'Work out my equity').click();
  await app.button('Get started').click();
  await field(app, 'Estimated home value').fill('');
  await field(app, 'Estimated home value').pressSequentially('400000');
  await field(app, 'Remaining mortgage amount').fill('300000');
  // The tab must not depend on the refetch.
  await app.set({ switches: { property: 'failing' } });
  await app.button('Work out my equity').click();

  await expect(app.byId('equity-chart')).toContainText('25% equity£100k');
  const filled = () =>
    page
      .getByTestId('equity-gauge-fill')
      .evaluate((arc) => -parseFloat(getComputedStyle(arc).strokeDashoffset));
  await expect.poll(filled).toBeCloseTo((80 * Math.PI) / 4, 0);
  await expect(page.getByTestId('home-equity-screen')).toHaveCount(1);

  await page.goBack();
  await expect(app.byId('my-equity')).toContainText("£100k25% of your home's value");
});

test('a saved end date reaches the banner, in the tabs that were there', async ({ app, page }) => {
  await app.open(TAB, { account: 'homeowner' });
  const scene = await app.byId('mortgage_and_equity_scene').elementHandle();
  await link(app, 'Set mortgage reminder').click();
  await app.button('Add deal end date').click();

  const today = new Date();
  const end = new Date(today.getFullYear(), today.getMonth() + 3);
  const month = end.toLocaleString('en-GB', { month: 'long' });
  await field(app, 'Year').selectOption({ label: String(end.getFullYear()) });
  await field(app, 'Month').selectOption({ label: month });
  await app.pressInTurn('Next');

  const banner = app.byId('remortgage-countdown-banner');
  await expect(banner).toContainText("It's 4 months until your mortgage deal ends");
  await expect(banner).toContainText(`${month} ${end.getFullYear()}`);
  await expect(page.getByTestId('my home-tab')).toHaveCount(1);
  expect(await scene?.isVisible()).toBe(true);

  await link(app, 'Already remortgaged?').click();
  await app.button('My deal has already ended').click();
  await expect(banner).toContainText("Are you paying more on a pricey 'follow on' rate?");
});

test('the report’s bands stay at hand, and its chart answers to mouse and finger', async ({ app, page }) => {
  await app.open(`/buyer-demand?uprn=${UPRNS.familySemi}`, { account: 'seller' });
  const graph = app.byId('buyer-demand-graph');
  await graph.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await expect(app.button(/Your estimate/)).toBeInViewport();

  const box = (await graph.boundingBox())!;
  const y = box.y + box.height / 2;
  const pills = page.getByTestId('graph-pill');
  const searches = /[\d,]+(?= searches)/.exec(await app.byId('insight-panel').innerText())![0];

  await page.mouse.move(box.x + 5, y);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width - 5, y, { steps: 6 });
  await expect(pills).toHaveText([searches, '4']);
  await page.mouse.up();
  await expect(pills).toHaveCount(0);

  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', x: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: box.x + x, y }] });
  await touch('touchStart', 60);
  await expect(pills).toHaveCount(2);
  await touch('touchMove', 200);
  // Chromium holds back a move that follows another at once, until the finger moves again.
  await expect(async () => {
    await touch('touchMove', box.width - 5 - Math.random());
    await expect(pills).toHaveText([searches, '4'], { timeout: 500 });
  }).toPass();
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(pills).toHaveCount(0);

  await expect
    .poll(async () =>
      (await app.events()).filter(
        ({ service, payload }) =>
          service === 'rudderstack' && JSON.stringify(payload).includes('graph_data_point'),
      ),
    )
    .toHaveLength(1);
});
