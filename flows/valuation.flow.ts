import { expect, test, type DemoApp } from './support';

const pick = ({ page }: DemoApp, name: string, label: string) =>
  page.getByRole('combobox', { name }).selectOption({ label });

async function describeTheHome(app: DemoApp) {
  await app.choose('House');
  await app.choose('Semi-detached');
  await app.page.getByRole('checkbox').click();
  await app.pressInTurn('Continue');
}

async function confirmEstimate(app: DemoApp) {
  const figure = await app.byId('selected-estimate').innerText();
  await app.button('Confirm Selection').click();
  await expect(app.byId('estimate-value')).toHaveText(figure);
  await expect(app.page.getByTestId('question-set-progress-bar')).toHaveCount(0);
}

test('three similar homes make an estimate that moves the demand bands, and so does the next', async ({
  app,
}) => {
  await app.open('/my-home?initialTab=Sell', { account: 'owner' });
  const bands = app.byId('buyer-demand-interval-toggle-group');

  for (const passedOver of [0, 5]) {
    const before = (await bands.textContent()) ?? '';
    await app.button('Choose your estimate').click();
    await app.byText('Recalculate personalised estimate').click();
    await describeTheHome(app);
    await app.pressInTurn(...Array<string>(passedOver).fill('No'), 'Yes', 'Yes', 'Yes');
    await app.button('Next').dblclick();

    await expect(app.byId('selected-estimate')).toBeVisible();
    await confirmEstimate(app);
    await expect(bands).not.toHaveText(before);
  }
});

test('each back goes one step, and an agent’s valuation ends in My Home', async ({ app, page }) => {
  await app.open('/my-home?initialTab=Sell', {
    account: 'owner',
    flags: { 'crme-change-estimate-agent-val': 'treatment' },
  });
  await app.button('Build your estimate').click();
  await app.choose('Flat');
  await app.choose('Converted flat');
  await app.button('Go back').click();
  await expect(app.byText('Great, what type of flat is that?')).toBeVisible();
  await page.goBack();
  await expect(app.byText("Let's start with your property type")).toBeVisible();
  await page.goBack();

  await app.button('Build your estimate').click();
  await describeTheHome(app);
  await app.choose('Yes');
  await page.getByLabel('Valuation amount').fill('£250,000.00');
  await app.pressInTurn('Next');
  await expect(app.byText('Awesome!')).toBeVisible();
  await page.goBack();
  await app.pressInTurn('Next');

  await confirmEstimate(app);
  await expect(app.byId('estimate-value')).toHaveText('£250,000');
});

test('details for a home without any unlock its demand figures', async ({ app, page }) => {
  await app.open('/my-home?initialTab=Sell', { account: 'mover' });
  const next = () => app.pressInTurn('Go forwards');
  await app.button('Add property details').click();
  await next();
  await pick(app, 'Property type', 'Mid terrace house');
  await pick(app, 'Bedrooms', '3 bed');
  await pick(app, 'Bathrooms', '1');
  await pick(app, 'Receptions', '2');
  await next();
  for (const answer of ['reasonUpdatingNow-0', 'mainReason-0', 'sellIntent-yes'])
    await app.byId(answer).click();
  await next();
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await next();

  await expect(app.byId('buyer-demand')).toContainText(/Appear in[1-9]/);
});

test('a valuation lead reaches the inbox once', async ({ app, page }) => {
  await app.open('/book-an-agent-valuation');
  const fill = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text);
  await fill('Your postcode', 'ab12cd');
  await page.keyboard.press('Enter');
  await pick(app, 'Your address', '2 Meadow Close, Oxford, AB1 2CD');
  await app.pressInTurn('Select an address');
  await app.choose('Just curious');
  await app.pressInTurn('Next');
  await fill('Full name', "Zoë O'Neil");
  await fill('Email address', 'zoe@example.invalid');
  await fill('Telephone number', '07700 900123');
  await app.pressInTurn('Next');
  await app.button('Send my details to 2 agents').click();
  await expect(app.byText('Please enter a valid email address')).toBeVisible();
  await page.goBack();
  await expect(app.byText('Step 2 of 4')).toBeVisible();
  await app.pressInTurn('Next');
  await fill('Email address', 'zoe@example.com');
  await app.pressInTurn('Next');

  await app.byId('agent-0').waitFor();
  await expect(app.byText('Step 4 of 4')).toBeInViewport();
  await page.getByRole('checkbox', { name: /^Merriman Hart/ }).click();
  await app.button('Send my details to 3 agents').dblclick();

  await expect(app.byText('Enquiry sent to:')).toBeVisible();
  const leads = (await app.events()).filter(({ name }) => name === 'Valuation lead received');
  expect(leads).toMatchObject([{ payload: { uprn: 151, typeOfEnquiry: 'CURIOUS' } }]);
});
