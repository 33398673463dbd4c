/*
 * Follows enquiries to agents from a search card, a listing's page and the photo gallery, and
 * checks where each one leads. The first lead is followed by questions and similar homes, while
 * later ones end in a confirmation that can be closed. Double presses are mixed in, and the event
 * counts at the end show whether any of them sent something twice. Failing details and a flagged
 * set of questions have tests of their own.
 */
import { LISTING_IDS } from '../demo/world/listings/named-listings';
import { expect, test, type DemoApp } from './support';

/**
 * The texts are typed blind into whichever field has the focus, so their order must be that of the
 * form: name, email, phone, postcode.
 */
async function fillIn({ page }: DemoApp) {
  await page.getByLabel('Full name').focus();
  // The keyboard's action key leads on from field to field.
  for (const text of ["Zoë O'Neil", 'zoe@example.com', '07700 900123', 'OX2 6RJ']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await page.getByLabel('Your situation').selectOption({ label: 'I am a first-time buyer' });
}

test('a first lead from a card leads to similar homes, and the next one to the confirmation', async ({
  app,
  page,
}) => {
  await app.open('/for-sale/property/oxford/');
  // A locator is looked up anew at each use, so the same one still works after the visits to other
  // screens.
  const email = app.byId('search-result-listing-card-1').getByRole('button', { name: 'Email agent' });
  await email.click();
  await fillIn(app);
  await app.button('Send enquiry').dblclick();

  await app.choose("I'm just getting started");
  // Two quick presses must go back one question only: the first question is then there to be
  // answered again.
  await app.byId('follow-up-form-screen-header-back-button').dblclick();
  await app.choose("I'm just getting started");
  await app.choose('3 months');
  await app.button('No').click();
  await app.button('Submit').click();
  await app
    .byId(/^agent-listing-card-/)
    .first()
    .click();
  await app.byId('listing-details-screen-header-back-button').click();
  await app.pressInTurn('Exit serious buyer');

  // On the listing's page, the form remembers the first lead.
  await app.byId('listing-details-screen-agent-email-button').click();
  await expect(page.getByLabel('Full name')).toHaveValue("Zoë O'Neil");
  await app.button('Send enquiry').click();
  await app.button('Close').click();
  await app.byId('listing-details-screen-header-back-button').press('Enter');

  await email.click();
  await app.button('Send enquiry').click();
  await app.button('Close').click();
  await expect(email).toBeVisible();

  const names = await app.eventNames();
  // Three leads were sent: from the card, from the listing and from the card again. A fourth event
  // would mean that the double press on "Send enquiry" counted twice.
  expect(names.filter((name) => name === 'Enquiry received')).toHaveLength(3);
  expect(names.filter((name) => name === 'Click Email Agent')).toHaveLength(3);

  // Once the demo page has been told to ask again, an enquiry starts the questions anew, at 1 of
  // 4, although leads were sent before.
  await page.goto('/demo');
  await app.button('Ask again').click();
  await expect(app.byText('The next enquiry is followed by questions.')).toBeVisible();
  await page.goto('/sample?of=contact-agent');
  await app.button('Send enquiry').click();
  await expect(app.byText('1/4')).toBeVisible();
});

test('a card calls the tracking number, and says so when its form cannot be opened', async ({ app }) => {
  // Just the request for the details fails, so the results still load and their cards can be
  // pressed.
  await app.open('/for-sale/property/oxford/', { switches: { getListingDetails: 'failing' } });
  await app.button('Email agent').first().click();
  await expect(app.byText('Sorry, something went wrong. Please try again.')).toBeVisible();

  await app.button('Call agent').first().click();
  await expect(app).toHaveSaid(/^Calling 0306/);
  await expect.poll(() => app.eventNames()).toContain('Click Call Agent');
});

// The flag brings other questions than the first test's, beginning with the time frame. Closing
// them must return to the gallery, where the lead began, not to the listing.
test('under its flag a lead from the gallery leads to the serious-buyer questions, and back', async ({
  app,
}) => {
  await app.openListing(LISTING_IDS.withEverything, {
    flags: { 'hmt-1198_nusk_serious_buyer_callback_non_diroridi': 'variant' },
  });
  await app.button(/Photos/).click();
  await app
    .byId('listing-details-gallery-screen-lead-cta')
    .getByRole('button', { name: 'Email agent' })
    .click();
  await fillIn(app);
  await app.button('Send enquiry').click();

  await app.choose('ASAP');
  await app.choose("Yes - I'll live there");
  // The form has said that this is a first-time buyer, who has nothing to sell.
  await expect(app.byText('Will you use a mortgage to buy your next property?')).toBeVisible();
  await app.choose('No');
  await app.button('Close').click();
  await expect(app.byId('listing-details-gallery-screen')).toBeVisible();
});
