import type { GeoSuggestion } from '@/state/search-filters';
import type { Coordinates } from '@/utils/coordinates';

import type { SCREEN } from '../screen';

export type HousePricesStackParams = {
  [SCREEN.HOUSE_PRICES_HOME]:
    { searchValue?: string; autoFocus?: boolean; remainOnHome?: boolean; isDeepLink?: boolean } | undefined;
  [SCREEN.HOUSE_PRICES_PROPERTY_DETAILS]: { uprn: string };
  [SCREEN.HOUSE_PRICES_RESULTS_HYBRID_SEARCH]: {
    geoSuggestion: Partial<GeoSuggestion>;
    selectedProperty?: { uprn: string; coordinates?: Coordinates; address?: string };
    isDeepLink?: boolean;
    autoLoadAreaSearch?: boolean;
  };
  [SCREEN.HOUSE_PRICES_SEARCH_FILTERS]: { geoSuggestion: Partial<GeoSuggestion> };
};
