import { SCREEN } from '@/navigation';

import { digits } from '../address-fields';
import { IN_MEMORY, type Area } from '../area';

export const PRICES_AREA = {
  pricesStack: {
    [SCREEN.HOUSE_PRICES_HOME]: {},
    [SCREEN.HOUSE_PRICES_PROPERTY_DETAILS]: { address: { uprn: digits } },
    [SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]: { address: IN_MEMORY },
    [SCREEN.HOUSE_PRICES_SEARCH_FILTERS]: { address: IN_MEMORY },
  },
} satisfies Area;
