import { expect, test } from './support';

const ADDRESS = '1 Meadow Close, Oxford, AB1 2CD';

test('an owner adds a home, corrects its estimate, works out the equity, and asks agents to value it', async ({
  app,
  page,
}) => {
  await app.open('/', { firstRun: true });
  await app.button('Accept all').click();
  await app.byText('Add My Home').click();
  await app.field('Postcode').fill('ab12cd');
  await app.pressInTurn('Look up postcode', ADDRESS);
  await app.button('Add My Home').click();
  await app.signIn('olga@example.com');

  await app.pressInTurn('Yes', 'Next', 'Add deal end date');
  const today = new Date();
  const dealEnd = new Date(today.getFullYear(), today.getMonth() + 3);
  await app.select('Month', dealEnd.toLocaleString('en-GB', { month: 'long' }));
  await app.select('Year', String(dealEnd.getFullYear()));
  await app.pressInTurn('Next');
  await app.button('Turn on app notifications').click();
  await app.button('Allow').click();

  const estimate = app.byId('estimate-value');
  const marketEstimate = await estimate.innerText();
  await app.button('Choose your estimate').click();
  await app.byText('Recalculate personalised estimate').click();
  await app.choose('House');
  await app.choose('Semi-detached');
  await app.select('Bedrooms', '4 bed');
  await page.getByRole('checkbox').click();
  await app.pressInTurn('Continue', 'No', 'Yes', 'Yes', 'Yes', 'Next');
  const ownEstimate = await app.byId('selected-estimate').innerText();
  expect(ownEstimate).not.toBe(marketEstimate);
  await app.pressInTurn('Confirm Selection');
  await expect(estimate).toHaveText(ownEstimate);

  await app.tab('Mortgage & Equity').click();
  await expect(app.byId('remortgage-countdown-banner')).toContainText(
    '4 months until your mortgage deal ends',
  );
  await expect(app.byText('Work out my equity')).toBeInViewport({ ratio: 1 });
  await app.byText('Work out my equity').click();
  await app.button('Get started').click();
  await app.field('Estimated home value').fill('400000');
  await app.field('Remaining mortgage amount').fill('300000');
  await app.button('Work out my equity').click();
  await expect(app.byId('equity-chart')).toContainText('25% equity£100k');
  await app.button('Go back').click();
  await expect(app.byId('my-equity')).toContainText('£100k');

  await page.goto('/book-an-agent-valuation');
  await app.field('Your postcode').fill('ab12cd');
  await page.keyboard.press('Enter');
  await app.select('Your address', ADDRESS);
  await app.pressInTurn('Select an address');
  await app.choose('Just curious');
  await app.pressInTurn('Next');
  await app.field('Full name').fill('Olga Finch');
  await app.field('Email address').fill('olga@example.com');
  await app.field('Telephone number').fill('07700 900123');
  await app.pressInTurn('Next');
  await app.button(/^Send my details to \d agents$/).click();
  await expect(app.byText('Enquiry sent to:')).toBeVisible();
});
