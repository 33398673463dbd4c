/*
 * Browser tests for what stays and what is replaced as a visitor moves between the search bar, the
 * filters, the results and the map. The helper search builds on choosePlace: it types a place,
 * takes the suggestion, waits for the filters to name it, then goes on to the results and waits
 * for a card. Both need a text box on the screen already, so a bar is pressed first unless the
 * text box is showing. The tests then check the place, the saved state and the sort order after
 * back steps, reloads and slow answers.
 */
import { AmplitudeFlag } from '@/services/flags/amplitude-flag';
import { expect, test, type DemoApp } from './support';

const bar = (app: DemoApp) => app.byId('search-results-screen-search-bar-button');
const filtersBar = (app: DemoApp) => app.byId('search-filters-screen-search-bar');
const home = (app: DemoApp) => app.byId('Search Screen Search Bar');
const saved = (app: DemoApp) => app.button('Delete saved search');
const back = (app: DemoApp) => app.byId('search-bar-back-button').press('Enter');

async function choosePlace(app: DemoApp, place: string) {
  await app.page.getByRole('textbox').fill(place);
  // Filtering by text makes the click wait until the first suggestion is for this place, and not
  // one left from earlier typing. The place goes into the pattern unescaped, so it must hold no
  // special characters.
  await app
    .byId('search-location-suggestion-0')
    .filter({ hasText: new RegExp(`^${place}`, 'i') })
    .click();
  await expect(filtersBar(app)).toHaveText(new RegExp(`^${place}`, 'i'));
}

async function search(app: DemoApp, place: string) {
  await choosePlace(app, place);
  await app.byId('go-to-results-button').click();
  await expect(bar(app)).toHaveText(new RegExp(`^${place}`, 'i'));
  await expect(app.byId('search-result-listing-card-0')).toBeVisible();
}

test('a search from the results’ bar takes their place, and what lies below them belongs to it', async ({
  app,
  page,
}) => {
  await app.open('/', { account: 'newcomer' });
  await home(app).first().click();
  await search(app, 'Oxford');

  for (const place of ['Abingdon', 'Bath']) {
    await bar(app).click();
    await search(app, place);
    // Exactly one results screen may exist, so a new search has to replace the old one and not be
    // stacked upon it.
    await expect(page.getByTestId('search-results-screen')).toHaveCount(1);
  }
  await app.byId('billsIncluded-0').click();
  await app.select('Bedrooms, minimum', '2');
  await app.byId('go-to-results-button').click();
  await expect(app.byText('At least 2 beds')).toBeVisible();
  await app.button('Save search').click();
  await app.button('Allow').click();
  await app.button('Save my search').click();
  await expect(saved(app)).toBeVisible();

  await page.goBack();
  await expect(filtersBar(app)).toHaveText(/^Bath/);
  const bedrooms = page.getByRole('combobox', { name: 'Bedrooms, minimum' });
  await expect(bedrooms.locator('option:checked')).toHaveText('2');
  await app.byId('go-to-results-button').click();
  await expect(bar(app)).toHaveText(/^Bath/);
  // Searching again with unchanged filters gives the same search, so it still counts as saved.
  await expect(saved(app)).toBeVisible();

  // The first step leads from the results to the filters, the second to the text box, which still
  // holds Bath.
  await back(app);
  await back(app);
  await expect(page.getByRole('textbox')).toHaveValue(/^Bath/);
  // One more step reaches the start, so neither Oxford nor Abingdon is left underneath.
  await page.goBack();
  await expect(home(app).first()).toBeVisible();
});

test('a saved search stays one by way of the map, another place and a reload, until it is changed', async ({
  app,
  page,
}) => {
  await app.open('/search-locations', { account: 'owner' });
  await app.byId('saved-search-carousel-card').first().click();
  await expect(saved(app)).toBeVisible();

  await app.pressInTurn('Map view');
  await expect(saved(app)).toBeVisible();
  await app.pressInTurn('List view');
  await expect(saved(app)).toBeVisible();

  await bar(app).click();
  await choosePlace(app, 'Bath');
  // Bath was chosen but not searched for, so going back has to show the saved search untouched.
  await back(app);
  await page.goBack();
  await expect(saved(app)).toBeVisible();
  await bar(app).click();
  await search(app, 'Oxford');
  await expect(saved(app)).toBeVisible();

  await page.reload();
  await expect(saved(app)).toBeVisible();
  await app.byText('Filter').click();
  await app.select('Bedrooms, minimum', '5');
  await app.byId('go-to-results-button').click();
  await expect(app.button('Save search')).toBeVisible();
});

test('an opened saved search is one from the start, however long the server takes to list it', async ({
  app,
  page,
}) => {
  const button = app.byId('floating-save-search-button');
  await app.open('/search-locations', { account: 'owner' });
  await app.byText('Family homes in Oxford').click();
  await expect(button).toHaveText('Saved');

  const operations = ['savedSearches', 'savedSearchSummaries', 'fetchUser', 'fetchUserWithLists'];
  // Builds one switch for each operation, such as { savedSearches: 'slow' }, and sets them
  // together before the reload.
  await app.set({ switches: Object.fromEntries(operations.map((name) => [name, 'slow'])) });
  await page.reload();
  await button.waitFor();
  // Reads the text once. An expectation on the locator would retry, and so would pass even if the
  // button said something else until the slow list arrived.
  expect(await button.textContent()).toBe('Saved');
});

test('with ideal features a chosen order outlasts the map, and best match is not remembered', async ({
  app,
  page,
}) => {
  const flags = { [AmplitudeFlag.SEMANTIC_SEARCH]: 'treatment' };
  const sortButton = app.byId('sort-button');
  await app.open('/for-sale/property/oxford/?results_sort=highest_price', { flags });
  await expect(sortButton).toHaveText('Highest price');

  await page.goto('/for-sale/property/oxford/?semantic_keywords=home_office');
  await expect(sortButton).toHaveText('Best match');
  await page.goto('/for-sale/property/bath/');
  // The order comes from the first address of this test: "Best match" was shown in between but did
  // not overwrite it.
  await expect(sortButton).toHaveText('Highest price');

  await page.goto('/for-sale/property/oxford/?semantic_keywords=home_office');
  await sortButton.click();
  await app.choose('Lowest price');
  await app.button('Map view').click();
  // Applies the section sheet unchanged while on the map, which searches again without naming an
  // order. The order chosen by hand has to outlast that as well.
  await app.byText('For sale').click();
  await app.button('Apply Filter').click();
  await app.button('List view').click();
  await expect(sortButton).toHaveText('Lowest price');
});
