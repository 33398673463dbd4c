/*
 * Exercises the mortgage calculators and the forms that record when a deal ends. The calculator
 * tests change an input, then compare the displayed payment, and the slider test also follows what
 * reaches storage. The form tests go from a link or an open account to a saved date, including in
 * a time zone where local and UTC days differ.
 */
import { LISTING_IDS } from '../demo/world/listings';
import { UPRNS } from '../demo/world/sold-homes';
import { expect, test } from './support';

test('a listing’s shortcut leads to a calculator that follows every key', async ({ app, page }) => {
  await app.openListing(LISTING_IDS.withEverything);
  await app.button('See how much I could borrow').click();
  await expect(app.byId('calculator-sale-result')).toBeInViewport();

  await app.byId('mortgage-calculator-price').fill('270000');
  // The loan is now 270,000 − 27,000 = 243,000, and the same loan is used for the lower rate
  // further down.
  await app.byId('mortgage-calculator-deposit').fill('27000');
  await expect(app.byId('calculator-sale-result')).toHaveText('£1,640per month');

  const rate = app.byId('mortgage-calculator-interest-rate');
  await rate.fill('3');
  await expect(rate).toHaveValue('3');
  // Emptying the field and typing key by key takes it through "0", "0." and "0.7". A field that
  // reformatted these on the way would not end at 0.75.
  await rate.press('Backspace');
  await rate.pressSequentially('0.75');
  await expect(app.byId('calculator-sale-result')).toHaveText('£888per month');

  const lenderPage = page.context().waitForEvent('page');
  await app.button('How much could I borrow?').click();
  // The percent sign is expected once focus has moved to the button. While typing, the field holds
  // the bare number.
  await expect(rate).toHaveValue('0.75%');
  await expect((await lenderPage).getByRole('heading', { name: 'See what you could borrow' })).toBeVisible();
});

test('the term slides by finger, mouse and keys, and the last one survives a restart', async ({
  app,
  page,
}) => {
  const address = '/sample?of=repayment-calculator';
  await app.open(address, { account: 'owner' });
  await app.button('Crunch the numbers').click();

  const slider = page.getByRole('slider', { name: 'Mortgage term' });
  await expect(app.byText('£1,326')).toBeInViewport();
  // Waits for the scroll to end.
  await slider.hover();
  const box = (await slider.boundingBox())!;
  // Turns a share of the track into a point, 0 being the left edge and 1 the right. It relies on
  // the box measured above, so the page must not scroll during the drags.
  const at = (share: number) => ({ x: box.x + box.width * share, y: box.y + box.height / 2 });
  // Counts the CSS rules in the page. The same total after the drags shows that moving the slider
  // adds no styles.
  const countStyleRules = () =>
    page.evaluate(() => [...document.styleSheets].reduce((sum, sheet) => sum + sheet.cssRules.length, 0));
  const rules = await countStyleRules();
  const expectStored = (years: number) =>
    expect.poll(() => app.storedText()).toContain(`loanTerm\\":${years},`);

  await app.swipe(at(0.6), at(1));
  await expect(app.byText('£1,052')).toBeVisible();
  await expectStored(40);

  await page.mouse.move(at(0.97).x, at(0.97).y);
  await page.mouse.down();
  await page.mouse.move(at(0).x, at(0).y, { steps: 20 });
  await expect(app.byText('£21,293')).toBeVisible();
  // With the button still down, the payment has followed the pointer but storage keeps the 40
  // years. The new term is stored on release.
  await expectStored(40);
  await page.mouse.up();
  await expectStored(1);

  await slider.press('ArrowRight');
  await expectStored(2);
  expect(await countStyleRules()).toBe(rules);

  await page.goto(address);
  await app.button('Crunch the numbers').click();
  await expect(slider).toHaveAttribute('aria-valuetext', '2 years');
});

test('the remortgage link asks a stranger to sign in, and the answer leads to My Home', async ({
  app,
  page,
}) => {
  await app.open(`/my-home/remortgage-data-capture/uprn/${UPRNS.familySemi}`);
  await app.signIn('owner@example.com');
  await app.button('Allow').click();

  await expect(app.byId('remortgage-data-screen-address')).toContainText('Cricket Road');
  // Exactly one copy may be in the document, so signing in on the way must not have stacked a
  // second screen.
  await expect(page.getByTestId('remortgage-data-screen')).toHaveCount(1);
  await app.select('Month', 'June');
  await page.getByRole('combobox', { name: 'Year' }).selectOption({ index: 3 });
  await app.button('Save and continue').click();

  await expect(app).toHaveSaid('Deal end date added');
  await expect(page).toHaveURL(/my-home/);
  await expect(page.getByTestId('remortgage-data-screen')).toHaveCount(0);
});

test.describe('behind UTC', () => {
  // Midnight UTC on 1 April is still 31 March in New York, so mixing local and UTC date parts
  // could move the deal's end by a day or a month.
  test.use({ timezoneId: 'America/New_York' });

  test('a deal still ends in the month that was chosen', async ({ app, page }) => {
    const year = new Date().getFullYear() + 2;
    await app.open(`/deal-end-date?uprn=${UPRNS.familySemi}`, { account: 'owner' });
    await page.getByRole('combobox', { name: 'Month' }).selectOption({ label: 'March' });
    await page.getByRole('combobox', { name: 'Year' }).selectOption({ label: String(year) });

    // Requests without a body give null here, which becomes false and is passed over.
    const save = page.waitForRequest((request) => Boolean(request.postData()?.includes('mortgageData')));
    await app.button('Next').click();

    // The form asks for a month and a year, and the last day of that month is what gets sent.
    expect((await save).postDataJSON().variables.mortgageData.mortgageEndDate).toContain(`${year}-03-31`);
  });
});
