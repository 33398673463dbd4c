/*
 * Walks one new user through the whole purchase journey in a single test: consent, search, map,
 * saving, enquiry, saved search and alert. Each stage relies on what the earlier ones left behind,
 * so their order matters. The address picked on the map is looked for again among the contacted
 * homes, and the search's limits of 3 bedrooms and £500,000 reappear in the alert.
 */
import { expect, test, type DemoApp } from './support';

async function findOnTheMap(app: DemoApp) {
  const pin = app.page.getByRole('group', { name: 'Map' }).getByRole('button', { name: /^£/ }).first();
  // A label such as "£450,000, 3 bed house for sale, 1 Mill Lane" gives "3 bed house for sale" and
  // "1 Mill Lane". The comma inside the price is passed over because no space follows it.
  const [, title, address] = /, (.+? for sale), (.+)/.exec((await pin.getAttribute('aria-label'))!)!;
  await pin.press('Enter');
  await app.byId('property-mini-card-container').getByText(title!).click();
  await expect(app.byText(address!)).toBeInViewport();
  return address!;
}

test('a buyer finds a home from the first start on, saves it, writes to its agent, and hears of new ones', async ({
  app,
  page,
}) => {
  await app.open('/', { firstRun: true });
  await app.button('Accept all').click();
  await app.button('Skip').click();

  await app.button('Search e.g. Oxford or NW3').click();
  await app.field('Search e.g. Oxford or NW3').fill('oxf');
  await app.button('Oxford').click();
  await app.select('Bedrooms, minimum', '3');
  await app.select('Price range, maximum', '£500,000');
  await app.button(/^Search, See/).click();
  const [count] = /\d+/.exec(await app.byText(/^\d+ results$/).innerText())!;
  await app.button('Map view').click();
  // The same number twice, such as "42 of 42", means the map has all the results of the list, so a
  // pin can be picked.
  await expect(app.byText(`${count} of ${count}`)).toBeVisible();
  const address = await findOnTheMap(app);

  await app.button('save listing').first().click();
  await app.signIn('newcomer@example.com');
  await expect(app.button('un-save listing').first()).toBeVisible();

  await app.byId('listing-details-screen-agent-email-button').click();
  await expect(app.field('Email address')).toHaveValue('newcomer@example.com');
  await app.field('Full name').fill('Noah Bennett');
  await app.field('Phone number').fill('07700 900123');
  await app.field('Current postcode').fill('OX2 6RJ');
  await app.select('Your situation', 'I am a first-time buyer');
  await app.button('Send enquiry').click();
  await app.choose("I'm ready to make an offer");
  await app.choose('3 months');
  await app.button('No').click();
  await app.button('Submit').click();
  await app.pressInTurn('Exit serious buyer');
  await expect.poll(() => app.eventNames()).toContain('Enquiry received');

  await app.pressInTurn('Go back');
  await app.button('Save search').click();
  await app.button('Allow').click();
  await app.button('Save my search').click();
  await expect(app.button('Delete saved search')).toBeVisible();
  await app.tab('Saved').click();
  await app.button('Contacted').click();
  await expect(app.button(new RegExp(address))).toBeVisible();

  // A second tab of the same browser context shares the app's storage, and the app's tab stays
  // open to receive the alert.
  const demo = await page.context().newPage();
  await demo.goto('/demo');
  await demo.getByRole('button', { name: 'Send an alert' }).click();
  await page.bringToFront();
  await expect(app.byText('New properties')).toBeVisible();
  await expect(app.byText(/At least 3 beds.*Up to £500,000/)).toBeVisible();
  // Accepts just homes that fit the saved search by bedrooms, 3 to 9, and by an Oxford postcode.
  await app
    .button(/^£.*, [3-9] bed .*Oxford OX\d/)
    .first()
    .click();
  await expect(app.byId('listing-details-screen-agent-email-button')).toBeVisible();
});
