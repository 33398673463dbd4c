import { expect, test } from './support';

test('"Save search" while signed out returns to the sheet, and "Saved" deletes that search', async ({
  app,
}) => {
  await app.open('/for-sale/property/oxford/');
  await app.button('Save search').click();
  await app.signIn('newcomer@example.com');

  await app.button('Allow').click();
  await expect(app.field('Search name')).toHaveValue('Oxford');
  await expect(app.button('Save my search')).toBeInViewport({ ratio: 1 });
  await app.button('Save my search').click();
  await expect(app.byText('Search saved')).toBeVisible();

  // The second half of a double tap must not begin to save it again.
  await app.button('Delete saved search').dblclick();
  await expect(app.button('Save search')).toBeVisible();
  await expect(app.field('Search name')).toBeHidden();
  await expect.poll(() => app.eventNames()).toContain('Unsave Search');
});

test('a saved search is renamed, and opens with its weekly rent made monthly', async ({ app }) => {
  await app.open('/search-locations', { account: 'owner' });
  await app.byId('saved-search-carousel-card-meatball-1').click();
  await app.button('Manage notifications').click();
  await app.field('Search name').fill('Near work');
  await app.button('Save my preferences').click();
  await expect(app.byText('Search updates')).toBeHidden();

  await app.byText('Near work').click();
  await expect(app.byText('Up to £2,250 pcm')).toBeVisible();
  await expect(app.button('Delete saved search')).toBeVisible();
});

test('a search saved on the map does not pass for the list that lies below', async ({ app, page }) => {
  await app.open('/for-sale/property/oxford/?beds_min=2', { account: 'newcomer' });
  await app.button('Map view').click();
  await app.byText('At least 2 beds').click();
  await app.select('Bedrooms, minimum', '3');
  await app.button('Apply Filter').click();
  await app.button('Save search').click();
  await app.button('Allow').click();
  await app.button('Save my search').click();
  await expect(app.button('Delete saved search')).toBeVisible();

  await page.goBack();
  await expect(app.button('Map view')).toBeVisible();
  await expect(app.button('Save search')).toBeVisible();
});

test('the Saved tab filters, and drops a card that is un-saved', async ({ app }) => {
  await app.open('/saved', { account: 'owner' });
  const cards = app.byId('saved-listings-screen-listing-card');

  await app.button('To rent').click();
  await expect(cards).toHaveCount(1);
  await app.set({ switches: { getSavedListingsSummaries: 'failing' } });
  await app.button('un-save listing').click();
  await expect(app.byText('Nothing to see here')).toBeVisible();

  await app.button('All').click();
  await expect(cards.first()).toBeVisible();
});
