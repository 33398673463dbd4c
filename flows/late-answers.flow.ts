import { expect, openSender, test, type DemoApp } from './support';

/** Answers take ten seconds, and the user goes on to the next record. */

const OXFORD = '/for-sale/property/oxford/';

const card = (app: DemoApp, index: number) => app.byId(`search-result-listing-card-${index}`);
const email = (app: DemoApp, index: number) => card(app, index).getByRole('button', { name: 'Email agent' });

test('an enquiry about one home leaves the form of the next one alone, and says which was sent', async ({
  app,
  page,
}) => {
  await app.open(OXFORD, { switches: { createEmailLead: 'slow' } });
  await email(app, 0).click();
  const address = await app.byId('contact-agent-screen-listing-details-address').innerText();
  await page.getByLabel('Full name').fill("Zoë O'Neil");
  await page.getByLabel('Email address').fill('zoe@example.com');
  await page.getByLabel('Phone number').fill('07700 900123');
  await page.getByLabel('Current postcode').fill('OX2 6RJ');
  await page.getByLabel('Your situation').selectOption({ label: 'I am a first-time buyer' });
  await app.button('Send enquiry').click();
  await page.goBack();

  await email(app, 1).click();
  await page.getByLabel('Message').fill('When can I see it?');
  await expect(app).toHaveSaid(new RegExp(`^Your enquiry has been sent\n.*${address}`));
  await expect(page.getByLabel('Message')).toHaveValue('When can I see it?');
  await expect(app.button('Send enquiry')).toBeEnabled();
});

test('nobody is called from the page of another home', async ({ app, page }) => {
  await app.open(OXFORD, { switches: { createDynamicAgentPhone: 'slow' } });
  await card(app, 0).getByRole('button', { name: 'Call agent' }).click();
  await email(app, 1).click();
  await expect(app.button('Send enquiry')).toBeVisible();

  // The app itself waits for a number for three seconds.
  await page.waitForTimeout(4000);
  expect(await app.hasSaid(/^Calling/)).toBe(false);
  await expect(app.button('Send enquiry')).toBeVisible();
});

test('a search that is saved late leaves the sheet of the next one open', async ({ app }) => {
  await app.open(OXFORD, { account: 'newcomer', switches: { CreateNewSavedSearch: 'slow' } });
  await app.button('Save search').click();
  await app.button('Allow').click();
  await app.button('Save my search').click();
  await app.button('Close').click();

  const sender = await openSender(app, 'Running');
  await sender.sendPath('/for-sale/property/bath/');
  await app.button('Save search').click();
  await app.field('Search name').fill('Near the river');
  await expect(app).toHaveSaid('Search saved');
  await expect(app.field('Search name')).toHaveValue('Near the river');
  await expect(app.button('Save my search')).toBeEnabled();
});
