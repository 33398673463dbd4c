// A scenario for the bench: open Oxford's homes for sale, fling through all 130, and open one.
import { consentedUser } from './consented-user.mjs';

const card = '[data-testid^="search-result-listing-card-"]';

export default {
  name: 'results',
  path: '/for-sale/property/oxford/',
  ready: `${card} [data-testid="listing-card-image-gallery"] img[data-loaded]`,
  list: card,
  // The list's cell: a card with the gap below it.
  row: `div:has(> ${card})`,
  scroll: { distance: 60000, speed: 2000 },
  steps: [
    {
      name: 'open',
      press: `${card} [role="button"][aria-label*="£"]`,
      shows: '[data-testid="listing-details-screen-listing-price"]',
    },
  ],
  context: await consentedUser(),
};
