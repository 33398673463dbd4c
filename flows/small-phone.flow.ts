import { expect, test } from './support';

test.use({ viewport: { width: 360, height: 592 } });

test('a search without homes can be refined as well as saved', async ({ app, page }) => {
  await app.open('/for-sale/property/kielder/');
  await expect(app.button('Save search')).toBeVisible();

  await app.button('Refine my search').click();

  await expect(page).toHaveURL(/search-filters/);
});

test('each refused press leads to the question that lacks its answer', async ({ app }) => {
  await app.open('/sample?of=edit-attributes', { account: 'owner' });
  await app.pressInTurn('Go forwards');
  await app.select('Bedrooms', '5 bed');
  await app.pressInTurn('Go forwards');
  await app.choose('The property has changed');
  const first = app.byText('Why are you updating these details now?');
  const missing = app.byText('This field is required');

  await app.pressInTurn('Go forwards');
  await expect(missing.first()).toBeInViewport();
  await app.choose("I want my property's details to be accurate");
  await first.scrollIntoViewIfNeeded();
  await expect(missing).not.toBeInViewport();

  await app.button('Go forwards').click();
  await expect(missing).toBeInViewport();
});

test('what opens in view leaves the page where it is', async ({ app }) => {
  await app.open('/search-filters?geoIdentifier=oxford&geoLabel=Oxford');
  await app.byText('Must-haves').waitFor();
  const control = app.button(/^Ownership/);
  await control.evaluate((button) => button.scrollIntoView({ block: 'start' }));
  const place = await control.boundingBox();
  await control.click();
  await app.byText('Share of freehold').click();
  expect(await control.boundingBox()).toEqual(place);
});

test('an enquiry that fails keeps its button in view', async ({ app }) => {
  await app.open('/sample?of=contact-agent', { account: 'owner', switches: { createEmailLead: 'failing' } });
  await app.field('Phone number').fill('07700 900123');
  await app.field('Current postcode').fill('OX2 6RJ');
  await app.select('Your situation', 'I am a first-time buyer');
  const send = app.button('Send enquiry');
  // As somebody who has scrolled no further than to the button.
  await send.evaluate((button) => button.scrollIntoView({ block: 'end' }));
  await app.pressInTurn('Send enquiry');

  await expect(app.byText('There was a problem submitting this form.')).toBeVisible();
  await expect(send).toBeInViewport({ ratio: 1 });
});

test('neither a header nor a hint lies over what it belongs to', async ({ app }) => {
  await app.open('/sample?of=results-map');
  const pins = app.byId('marker-pin');
  await expect(pins.first()).toBeVisible();
  const tops = await pins.evaluateAll((all) => all.map((pin) => pin.getBoundingClientRect().top));
  const count = await app.byId('results-count-pill').boundingBox();
  expect(Math.min(...tops)).toBeGreaterThan(count!.y);

  await app.open('/house-prices', { account: 'mover' });
  await expect(app.byId('tooltip-content')).toBeVisible();
  await app.byId('property-card-price').first().click({ trial: true });
});

test('a phone on its side shows what a page says, and not only its picture', async ({ app, page }) => {
  await page.setViewportSize({ width: 592, height: 360 });
  await app.open('/for-sale/property/kielder/');
  await expect(app.byText('No exact matches')).toBeInViewport({ ratio: 1 });

  await app.open('/my-home', { account: 'newcomer' });
  await expect(app.button("See my home's value")).toBeInViewport({ ratio: 1 });
});

test('the buttons over the results take one line, also on the narrowest phone', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 592 });
  for (const [address, way] of [
    ['/for-sale/property/oxford/', 'Map view'],
    ['/sample?of=results-map', 'List view'],
  ]) {
    await app.open(address);
    for (const name of [way!, 'Save search'])
      expect(await app.button(name).boundingBox()).toMatchObject({ height: 48 });
  }
});

for (const pin of ['marker-pin', 'cluster-pin']) {
  test(`a price in millions has room on the cards of a ${pin}`, async ({ app, page }) => {
    await page.setViewportSize({ width: 320, height: 592 });
    await app.open('/sample?of=results-map');
    await app.byId(pin).first().press('Enter');
    const card = app.byId('property-mini-card-container').first();
    const price = card.getByText(/^£[\d,]+$/);
    // "£2,888,000" is 98 wide.
    expect((await price.boundingBox())!.width).toBeGreaterThan(98);
  });
}
