// A scenario for the bench: open the home of a user with twelve saved searches, fling through its feed, and open a home.
import { consentedUser } from './consented-user.mjs';

const card = '[data-testid^="search-update-card-"]';

export default {
  name: 'feed',
  path: '/',
  // The home can be used from here on, while its feed is still loading.
  ready: '[data-testid="saved-search-carousel-card"]',
  /** At rest, half of the list lies below the screen and would count as blank. */
  async beforeScroll(page) {
    await page.locator(`${card} img[data-loaded]`).first().waitFor();
    await page.mouse.move(200, 700);
    await page.mouse.wheel(0, 1);
    await page.getByTestId('search-home-drawer').getByTestId('Search Screen Search Bar').waitFor();
  },
  list: card,
  // The list's cell: a card with the gap around it.
  row: `div:has(> div > div > ${card})`,
  scroll: { distance: 16000, speed: 2000 },
  steps: [
    {
      name: 'open',
      press: `${card} [role="button"]:has([data-testid="property-attributes"])`,
      shows: '[data-testid="listing-details-screen-listing-price"]',
    },
  ],
  context: await consentedUser({ account: 'collector' }),
};
