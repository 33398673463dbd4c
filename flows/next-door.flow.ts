/*
 * Finds a sold home on the map, tracks it as a newcomer who signs in on the way, and finds it
 * again after the app is loaded afresh. The address read from the pin ties the steps together,
 * naming first the heading and later the tracked entry.
 */
import { expect, test } from './support';

test('a neighbour’s sold price on the map is tracked, and found again after a restart', async ({
  app,
  page,
}) => {
  await app.open('/');
  await app.tab('Prices').click();
  await app.button('Search house prices').click();
  await app.field('Search for address or area').fill('ox4');
  await app.button('OX4').click();
  await expect(app.byText(/^\d+ sold properties found$/)).toBeVisible();

  const pin = page
    .getByRole('group', { name: 'Map' })
    .getByRole('button', { name: /^£\d+k, \d/ })
    .first();
  // Takes what follows the first comma and space: "£350k, 12 Elm Road, Oxford" gives "12 Elm Road,
  // Oxford".
  const [, address] = /, (.+)/.exec((await pin.getAttribute('aria-label'))!)!;
  await pin.press('Enter');
  await expect(page.getByRole('heading', { name: address })).toBeVisible();
  await expect(app.byText('Property timeline')).toBeVisible();

  await app.button('Track').click();
  await app.button('Track property').click();
  await app.signIn('newcomer@example.com');
  await app.choose("I'm just curious");
  await expect(app.button('Disable alerts')).toBeVisible();

  await page.goto('/');
  await app.tab('Prices').click();
  await expect(app.byText('Tracked properties')).toBeVisible();
  await app.button(address!).click();
  await expect(app.byText('Property timeline')).toBeVisible();
  await expect(app.button('Disable alerts')).toBeVisible();
});
