import type { Page } from '@playwright/test';

import { LISTING_IDS } from '../demo/world/listings/named-listings';
import { expect, PHONE, test, type DemoApp } from './support';

const MIDDLE = { x: PHONE.width / 2, y: PHONE.height / 2 };
// Clear of the arrows that a mouse is shown at the edges.
const LEFT = { ...MIDDLE, x: 60 };
const RIGHT = { ...MIDDLE, x: 350 };

const tab = ({ page }: DemoApp, name: string) => page.getByRole('tab', { name, exact: true });
const viewer = (app: DemoApp) => app.byId('image-gallery-image-viewer');

async function openGallery(app: DemoApp, id: number = LISTING_IDS.withEverything) {
  await app.openListing(id);
  await app.button(/^\d+ Photos$/).click();
}

async function openViewer(app: DemoApp, photo = 0) {
  await app.byId(`image-gallery-image-${photo}`).click();
  await expect(app.byText(`${photo + 1}/12`)).toBeVisible();
  // A screen reader gets no counter.
  await expect(app.page.getByRole('img', { name: `Image with zoom, ${photo + 1} of 12` })).toBeVisible();
}

/** Where the current picture lies, once it has stopped moving. */
async function pictureBox({ page }: DemoApp) {
  const picture = page.getByRole('img', { name: 'Image with zoom' });
  let last = '';
  await expect
    .poll(async () => last === (last = JSON.stringify(await picture.boundingBox())), { intervals: [150] })
    .toBe(true);
  const { x, width } = (await picture.boundingBox())!;
  return { x: Math.round(x) || 0, scale: Math.round((width / PHONE.width) * 100) / 100 };
}

const expectPicture = (app: DemoApp, box: { x?: number; scale: number }) =>
  expect.poll(() => pictureBox(app)).toMatchObject(box);

async function pinch(page: Page, fromGap: number, toGap: number) {
  const session = await page.context().newCDPSession(page);
  for (let step = 0; step <= 12; step++) {
    const gap = fromGap + ((toGap - fromGap) * step) / 12;
    await session.send('Input.dispatchTouchEvent', {
      type: step === 0 ? 'touchStart' : 'touchMove',
      touchPoints: [-1, 1].map((side, id) => ({ id, x: MIDDLE.x + (side * gap) / 2, y: MIDDLE.y })),
    });
  }
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Sent in one go, so that a busy machine cannot stretch it into two single taps. */
async function doubleTap(page: Page) {
  const session = await page.context().newCDPSession(page);
  const tap = () => [
    session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [MIDDLE] }),
    session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
  ];
  await Promise.all([...tap(), ...tap()]);
}

/** Lays fields over the listing that the server answers. */
function changeListing(page: Page, fields: object) {
  return page.route('**/graphql*', async (route) => {
    if (route.request().postDataJSON()?.operationName !== 'getListingDetails') return route.fallback();
    const json = await (await route.fetch()).json();
    Object.assign(json.data.listingDetails, fields);
    return route.fulfill({ json });
  });
}

test('fingers page through twelve photos, and zoom them', async ({ app, page }) => {
  await openGallery(app);
  await openViewer(app);

  for (let photo = 2; photo <= 12; photo++) {
    await app.swipe(RIGHT, LEFT);
    await expect(app.byText(`${photo}/12`)).toBeVisible();
  }
  await app.swipe(RIGHT, LEFT);
  await expectPicture(app, { x: 0, scale: 1 });

  await pinch(page, 40, 380);
  await pinch(page, 40, 380);
  await expectPicture(app, { scale: 5 });
  const before = await pictureBox(app);
  await app.swipe(LEFT, RIGHT);
  expect((await pictureBox(app)).x).toBeGreaterThan(before.x);
  await expect(app.byText('12/12')).toBeVisible();

  await pinch(page, 380, 40);
  await pinch(page, 380, 40);
  await expectPicture(app, { x: 0, scale: 1 });
  await app.swipe(LEFT, RIGHT);
  await expect(app.byText('11/12')).toBeVisible();
  await expectPicture(app, { x: 0, scale: 1 });

  await doubleTap(page);
  await expectPicture(app, { scale: 2.5 });
});

test('mouse, wheel and keyboard do the same', async ({ app, page }) => {
  await openGallery(app);
  await openViewer(app, 1);

  await page.mouse.move(RIGHT.x, RIGHT.y);
  await page.mouse.down();
  await page.mouse.move(LEFT.x, LEFT.y, { steps: 10 });
  await page.mouse.up();
  await expect(app.byText('3/12')).toBeVisible();

  await page.mouse.dblclick(MIDDLE.x, MIDDLE.y);
  await expectPicture(app, { scale: 2.5 });
  await page.mouse.wheel(0, -2000);
  await expectPicture(app, { scale: 5 });
  await page.mouse.wheel(0, 2000);
  await expectPicture(app, { x: 0, scale: 1 });
  await page.mouse.wheel(120, 0);
  await expect(app.byText('4/12')).toBeVisible();

  for (const key of ['ArrowRight', 'ArrowRight', 'ArrowRight', 'ArrowLeft']) await page.keyboard.press(key);
  await expect(app.byText('6/12')).toBeVisible();
  await page.keyboard.press('+');
  await expectPicture(app, { scale: 1.6 });
  await page.keyboard.press('-');
  await expectPicture(app, { x: 0, scale: 1 });
});

test('every way out of the viewer asks for an upright phone, and leaves the gallery where it was', async ({
  app,
  page,
}) => {
  const requests: string[] = [];
  await page.exposeFunction('reportOrientation', (request: string) => requests.push(request));
  await page.addInitScript(`
    screen.orientation.lock = (orientation) => reportOrientation(orientation);
    screen.orientation.unlock = () => void reportOrientation('free');`);
  await openGallery(app);

  const photo = app.byId('image-gallery-image-5');
  await app.byId('image-gallery-image-1').hover();
  await page.mouse.wheel(0, 1200);
  await expect(photo).toBeInViewport({ ratio: 1 });
  await photo.hover();
  const place = await photo.boundingBox();

  const waysOut = [
    () => app.byId('image-viewer-close-button').click(),
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
  ];
  for (const leave of waysOut) {
    requests.length = 0;
    // By the mouse itself: a locator's click that has to try again scrolls the gallery.
    await expect(async () => {
      await page.mouse.click(place!.x + place!.width / 2, place!.y + place!.height / 2);
      await expect(app.byText('6/12')).toBeVisible({ timeout: 3000 });
    }).toPass();
    await page.keyboard.press('ArrowRight');
    await page.setViewportSize({ width: PHONE.height, height: PHONE.width });
    await expect(app.byText('7/12')).toBeVisible();
    await page.setViewportSize(PHONE);

    await leave();
    await expect(viewer(app)).toBeHidden();
    await expect.poll(() => requests).toEqual(['free', 'portrait-primary']);
    await expect.poll(() => photo.boundingBox()).toEqual(place);
  }

  // Two steps back in the history replace the whole stack.
  requests.length = 0;
  await photo.press('Enter');
  await expect(app.byText('6/12')).toBeVisible();
  await page.evaluate(() => history.go(-2));
  await expect(app.byId('listing-details-screen')).toBeVisible();
  await expect.poll(() => requests).toEqual(['free', 'portrait-primary']);
});

test('floor plans, map and street view have their tabs, and keys reach only what is shown', async ({
  app,
  page,
}) => {
  await openGallery(app);
  await expect(page.getByRole('tab')).toHaveText(['Images', 'Floor plans', 'Map', 'Street view']);

  await tab(app, 'Floor plans').click();
  await expect(app.byText(/^1 \/ \d$/)).toBeInViewport();
  await tab(app, 'Images').click();
  await page.keyboard.press('+');
  await openViewer(app);
  await page.keyboard.press('+');
  await page.keyboard.press('Escape');
  await tab(app, 'Floor plans').click();
  await expectPicture(app, { x: 0, scale: 1 });
  await page.keyboard.press('+');
  await expectPicture(app, { scale: 1.6 });

  await tab(app, 'Map').click();
  const map = app.byId('listing-details-gallery-screen-map-tab');
  await expect(map.locator('img[src*="kind=light"]').first()).toBeVisible();
  await tab(app, 'Street view').click();
  await expect(app.byText('This street is a drawing')).toBeInViewport();

  await expect
    .poll(() => app.eventNames())
    .toEqual(expect.arrayContaining(['Click Floorplan', 'Click Map', 'Click Map - Street']));
});

test('floor plans that are PDF files open outside the app', async ({ app, page }) => {
  await openGallery(app, LISTING_IDS.pdfFloorPlans);
  await tab(app, 'Floor plans').click();

  const file = page.context().waitForEvent('response', (response) => response.url().endsWith('.pdf'));
  await app.button('Floor plan 1').click();
  expect((await file).url()).toMatch(/floor-plan-1\.pdf$/);
});

test('a listing with nothing to show has a placeholder instead of tabs', async ({ app, page }) => {
  await changeListing(page, {
    propertyImage: [
      { __typename: 'Media', filename: null, original: null, caption: null, url: null, type: null },
    ],
  });
  await app.openListing(LISTING_IDS.bare);
  await app.button('1 Photo').click();

  await expect(page.getByRole('img', { name: 'No images available' })).toBeVisible();
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('the small map opens the large one, with its satellite view', async ({ app }) => {
  await app.openListing(LISTING_IDS.withEverything);
  await app.byId('listing-details-screen-listing-description').hover();
  await app.page.mouse.wheel(0, 600);
  await app.byId('dynamic-map-marker').click();

  const picturesOf = (kind: string) => app.byId('property-map-screen').locator(`img[src*="kind=${kind}"]`);
  await expect(picturesOf('light').first()).toBeVisible();
  await tab(app, 'Satellite').click();
  await expect(picturesOf('satellite').first()).toBeVisible();
  await expect.poll(async () => JSON.stringify(await app.events())).toContain('listingDetailsSatelliteview');
});

test('hostile HTML shows its words and does nothing else', async ({ app, page }) => {
  const trap = "fetch('/trap')";
  await changeListing(page, {
    detailedDescription: `<script>${trap}</script><style>* { display: none }</style>
      <p onclick="${trap}">Caf&eacute; &amp; <b>garden</b></p><img src="/trap" onerror="${trap}">
      <iframe src="/trap"></iframe><svg onload="${trap}"></svg><form><input name="childNodes"></form>
      <p><a href="javascript:${trap}">Brochure</a> <a href="tel:01865000000">Call us</a></p>
      ${'<div>'.repeat(5000)}Deep down`,
  });
  const sprung: string[] = [];
  page.on('request', (request) => request.url().includes('/trap') && sprung.push(request.url()));

  await app.openListing(LISTING_IDS.withEverything);
  await app.button('Read more').click();
  const description = app.byId('listing-details-screen-listing-description-content');

  await expect(description).toHaveText(['Café & garden', 'Brochure Call us', 'Deep down'].join(''));
  await expect(description.getByRole('link')).toHaveText(['Call us']);
  await app.byText('Café & garden').click();
  expect(sprung).toEqual([]);
});

test('help pages open and close', async ({ app }) => {
  await app.openListing(LISTING_IDS.withEverything);
  await app.byId('epc-info-button').click();
  await expect(app.byText('Where does this data come from?')).toBeVisible();
  await app.button('Close').click();
  await expect(app.byId('info-screen')).toBeHidden();

  await app.openListing(LISTING_IDS.rentalAvailableSoon);
  await app.button('Tenancy Info').click();
  await expect(app.byId('info-screen')).toContainText('deposit');
  await expect(app.byId('info-screen')).not.toContainText('<');
});
