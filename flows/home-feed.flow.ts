import { expect, test, type DemoApp } from './support';

const cards = (app: DemoApp) => app.byId(/^search-update-card-/);
const floatingBar = (app: DemoApp) => app.byId('search-home-drawer').getByTestId('Search Screen Search Bar');

test('the owner’s feed has all four kinds of card, and keeps its place during a visit to one', async ({
  app,
  page,
}) => {
  await app.open('/', { account: 'owner' });
  await expect(cards(app).first()).toBeInViewport();

  // A drag by mouse ends on the card where it began, and must not open it.
  await page.mouse.move(200, 700);
  await page.mouse.down();
  await page.mouse.move(200, 150, { steps: 8 });
  await page.mouse.up();
  await expect(floatingBar(app)).toBeVisible();

  const feed = app.byId('search-feed');
  const unseen = new Set([/ added/, /Recommended property/, /Price drop/, /Book a viewing/]);
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    const text = await feed.innerText();
    for (const kind of unseen) if (kind.test(text)) unseen.delete(kind);
    expect([...unseen]).toEqual([]);
  }).toPass({ intervals: [100] });

  const place = () => feed.evaluate((list) => list.scrollTop);
  // The last turn of the wheel may still be moving the list, or its rows being measured.
  await expect(async () => {
    await feed.evaluate((list) => void (list.scrollTop = 2000));
    await page.waitForTimeout(300);
    expect(await place()).toBe(2000);
  }).toPass();
  const findPhoto = () =>
    cards(app).evaluateAll((all) =>
      all.map((card) => card.getBoundingClientRect().top + 150).find((y) => y > 20 && y < 700),
    );
  await expect.poll(findPhoto).toBeDefined();
  await page.mouse.click(200, (await findPhoto())!);
  await expect(page).toHaveURL(/listing-details/);
  await page.goBack();
  await expect
    .poll(async () => (await app.eventNames()).filter((name) => name === 'Search Feed Click').length)
    .toBe(1);
  await expect(floatingBar(app)).toBeVisible();
  await expect.poll(place).toBe(2000);
});

test('at rest a sideways swipe turns a card’s photos, and a saved search opens its results', async ({
  app,
  page,
}) => {
  await app.open('/', { account: 'owner' });
  const first = cards(app).first();
  await expect(first).toBeInViewport();

  await app.swipe({ x: 350, y: 720 }, { x: 50, y: 715 });
  await expect(first.getByText(/^2\/\d+$/)).toBeVisible();

  await app.button(/^Family homes in Oxford/).click();
  await expect(page).toHaveURL(/for-sale\/property\/oxford.*beds_min=3/);
});

test('homes that arrive before the drawer is measured are not all drawn at once', async ({ app, page }) => {
  await page.addInitScript(() => {
    const { ResizeObserver } = window;
    window.ResizeObserver = class extends ResizeObserver {
      constructor(report: ResizeObserverCallback) {
        super((entries, observer) => void setTimeout(report, 1000, entries, observer));
      }
    };
  });
  await app.open('/', { account: 'owner' });
  await expect(cards(app).first()).toBeVisible();
  await page.waitForTimeout(500);
  expect(await cards(app).count()).toBeLessThan(8);
});
