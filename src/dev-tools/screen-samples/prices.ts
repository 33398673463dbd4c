import { openInTabs, SCREEN } from '@/navigation';

import type { Samples } from './types';

export const pricesSamples: Samples = {
  'house-prices-filters': () =>
    openInTabs(SCREEN.HOUSE_PRICES_SEARCH_FILTERS, {
      geoSuggestion: { geoIdentifier: 'oxford', geoLabel: 'Oxford' },
    }),
};
