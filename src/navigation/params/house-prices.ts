import type { SCREEN } from '../screen';
import type { GeoSuggestion } from './search';
import type { Coordinates } from './shared';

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
