import { expect, test } from './support';

test('the design inspector explains a button without pressing it, and leaves with its sheet', async ({
  app,
  page,
}) => {
  await app.open('/account', { account: 'owner' });
  const heading = app.byId('account-screen-header-heading');
  for (let taps = 0; taps < 5; taps++) await heading.click();

  const floatingButton = app.button('Design mode');
  await floatingButton.click();
  await page.getByPlaceholder('Filter tokens…').fill('PRIMARYT4');
  await expect(app.byText('brandPrimaryT4')).toBeInViewport();
  await app.button('Show token overlays').click();

  await app.button('Sign out').click();
  await expect(app.byId('design-mode-inspect-banner')).toContainText(/Button \(.+\d+ tokens · \d+ × 48/);
  await expect(app.byId('account-screen-header-user-email')).toBeVisible();

  await app.button('Stop inspecting').click();
  await floatingButton.click();
  await expect(app.byText('brandPrimaryT4')).toBeInViewport();
  // Waits until the sheet has come to rest.
  await app.button('Show token overlays').hover();
  await app.swipe({ x: 200, y: 250 }, { x: 200, y: 800 });
  await expect(floatingButton).toBeHidden();
  await expect(heading).toBeVisible();
});
