/*
 * Opens individual listings and checks what can be reached from them: detail rows, a virtual tour,
 * a PDF, the agent's other homes, the savings section and the report form. Where a test depends on
 * traffic, it starts listening before the step that causes it, since an event that has passed
 * cannot be awaited afterwards. Lost photos and agent homes are simulated by aborting requests in
 * the browser, and the recovery is checked without reloading the page.
 */
import { LISTING_IDS } from '../demo/world/listings/named-listings';
import { expect, test } from './support';

test('every row of a listing leads somewhere', async ({ app, page }) => {
  await app.openListing(LISTING_IDS.withEverything);
  const webPage = page.frameLocator('iframe');

  // Locators are looked up when they are used, so the content can be named here before its row has
  // been opened. Going back at the end of a round puts the listing in place for the next row.
  for (const [row, content] of [
    ['floorplans-button', app.byText('1/2')],
    ['video-button', webPage.getByRole('button', { name: 'Play' })],
    ['landmarks-button', app.byText('Ferries')],
    ['nts-info-button', app.button(/^Heating: /)],
    ['property-nearest-ev-charging-station', app.button(/^EV charger, Kingston Road/)],
  ] as const) {
    await app.byId(row).press('Enter');
    await expect(content).toBeVisible();
    await page.goBack();
  }

  await app.byId('virtual-tour-button').press('Enter');
  // The added query has to stand before the fragment, or the page would take it as part of the
  // room's name.
  await expect(page.locator('iframe')).toHaveAttribute('src', /\?utm_source=app&utm_medium=webview#room-1$/);
  await webPage.getByRole('link', { name: 'Kitchen' }).click();
  await expect(webPage.getByRole('figure')).toHaveText('Kitchen');
  // Following the link inside the frame made a history entry of its own. The first step back
  // undoes that move and the second leaves the tour.
  await page.goBack();
  await expect(webPage.getByRole('figure')).not.toHaveText('Kitchen');
  await page.goBack();

  await app.byId('downloads-button').press('Enter');
  // Listening on the context rather than the page also catches the response if the PDF opens in
  // another tab.
  const document = page.context().waitForEvent('response', (response) => response.url().endsWith('.pdf'));
  await app.button('Home report').click();
  expect((await document).headers()['content-type']).toBe('application/pdf');
});

test('the agent’s other homes are asked for once, near the end, and open above the listing', async ({
  app,
  page,
}) => {
  const queries: string[] = [];
  // Registered before the listing opens, so that a request made too early would be recorded and
  // fail the empty check below.
  page.on('request', (request) => {
    const { pathname, search } = new URL(request.url());
    if (pathname === '/api/agent-listings') queries.push(search);
  });
  await app.openListing(LISTING_IDS.withEverything);
  const agent = app.byId('listing-details-screen-listing-agent-information');
  const firstCard = page.getByTestId(/^agent-listing-card-\d+$/).first();

  await expect(agent).toBeAttached();
  // The agent section is already in the document here, which shows that being attached is not
  // enough to send the request.
  expect(queries).toEqual([]);

  await agent.scrollIntoViewIfNeeded();
  await expect(firstCard).toBeAttached();
  // Scrolls away from the cards, and the click then has to bring them back into view. A list that
  // loads on each approach would send a second query.
  await app.byId('listing-details-screen-primary-details').scrollIntoViewIfNeeded();
  await firstCard.click();
  await expect(page).not.toHaveURL(new RegExp(`${LISTING_IDS.withEverything}`));
  await page.goBack();

  await expect(firstCard).toBeInViewport();
  // Comparing the whole array also covers the visit to the other home and the return: one query in
  // total, with exactly these parameters.
  expect(queries).toEqual([`?listingId=${LISTING_IDS.withEverything}&limit=15&excludeOriginal=true`]);
});

test('photos and the agent’s other homes that have failed come when the user is back', async ({
  app,
  page,
}) => {
  // Kept in a constant because the route is later removed by passing the same function again.
  const isLost = ({ pathname }: URL) => /^\/(images|api\/agent-listings)/.test(pathname);
  await page.route(isLost, (route) => route.abort());
  await app.openListing(LISTING_IDS.withEverything);
  const agentHomes = page.getByTestId(/^agent-listing-card-\d+$/);
  const photos = page.locator('img[src*="/images/"][data-loaded]');
  const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('agent-listings'));
  await app.byId('listing-details-screen-listing-agent-information').scrollIntoViewIfNeeded();
  await lost;
  // Checked after the agent request has failed, so the blocking is known to be in force.
  await expect(photos).toHaveCount(0);

  await page.unroute(isLost);
  await app.byId('listing-details-screen-agent-email-button').click();
  await expect(page).toHaveURL(/contact/);
  await page.goBack();
  // Nothing but a visit to the contact page and back has happened since the block was lifted, so
  // that return must make the photos and homes load again.
  await expect(photos.first()).toBeAttached();
  await expect(agentHomes.first()).toBeAttached();
});

test('"Available savings" brings its section below the header from any offset', async ({ app }) => {
  await app.openListing(LISTING_IDS.newHomeWithSchemes);
  await app.byText('More information').waitFor();
  const header = (await app.byId('listing-details-screen-header').boundingBox())!;
  const sectionTop = async () => (await app.byId('listing-details-available-savings').boundingBox())!.y;

  // Two starting points tell a correct target from one that ignores the current offset, which
  // would be 150 pixels out in the second round.
  for (const offset of [0, 150]) {
    await app.byId('listing-details-screen').evaluate((page, top) => (page.scrollTop = top), offset);
    await app.button('Available savings').click();
    // With a header 100 pixels high, the section's top must settle between 134 and 136. Polling
    // allows for a scroll that is still moving.
    await expect.poll(async () => Math.abs((await sectionTop()) - header.height - 35)).toBeLessThanOrEqual(1);
  }

  await app.button('Learn more').click();
  // A list of patterns demands exactly two items in this order, not merely that both are present.
  await expect(app.byId('listing-available-savings-dialog-item')).toHaveText([
    /^Deposit Unlock/,
    /^Shared Ownership/,
  ]);
});

test('a report passes the check and reaches the inbox', async ({ app, page }) => {
  await app.openListing(LISTING_IDS.rentalAvailableSoon, { flags: { ff_app_1299_report_listing: 'on' } });
  await app.button(/Report this listing/).click();

  await page.getByLabel('Contact name').fill('Zoë de la Cruz');
  await page.getByLabel('Email address').fill('zoe@example.com');
  await page.getByLabel('Description of content issue').fill('This home was let last week. '.repeat(4));
  await page.getByLabel('Relationship to property').selectOption({ label: 'Neighbour' });
  await page.getByLabel('Nature of report').selectOption({ label: 'Property is no longer available' });
  await page.getByRole('checkbox').click();
  await app.button('Report error').click();
  // The check is clicked twice in quick succession, yet the list matched below has one entry, and
  // a second report would make the lengths differ.
  await page.frameLocator('iframe').getByRole('button', { name: 'I am human' }).dblclick();

  await expect(app.byText(/^Thank you for bringing/)).toBeVisible();
  expect((await app.events()).filter(({ name }) => name === 'Report received')).toMatchObject([
    {
      payload: {
        reportedUrl: expect.stringContaining(`/to-rent/details/${LISTING_IDS.rentalAvailableSoon}/`),
      },
    },
  ]);
});
