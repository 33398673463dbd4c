import { SCREEN } from '@/navigation';

import { late } from '../../late-code';
import { digits } from '../address-fields';
import { IN_MEMORY, type Area } from '../area';

export const PRICES_AREA = {
  pricesStack: {
    [SCREEN.HOUSE_PRICES_HOME]: { screen: late('HousePricesScreen'), options: { animation: 'none' } },
    [SCREEN.HOUSE_PRICES_PROPERTY_DETAILS]: {
      screen: late('PropertyDetailsScreen'),
      options: { title: 'Property details' },
      address: { uprn: digits },
    },
    [SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]: {
      screen: late('HousePricesHybridScreen'),
      options: { title: 'Sold prices', animation: 'none' },
      address: IN_MEMORY,
    },
    [SCREEN.HOUSE_PRICES_SEARCH_FILTERS]: {
      screen: late('HousePricesFiltersScreen'),
      options: { title: 'Filters', animation: 'none' },
      address: IN_MEMORY,
    },
  },
} satisfies Area;
