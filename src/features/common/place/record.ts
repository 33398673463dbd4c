import { SCREEN, type SearchRecord } from '@/navigation';
import { getShownUprn } from '@/services/current-user';

export type Route = { key: string; name: string; params?: object };

type Home = { uprn?: string };

/** The parameters that say what a screen is about, by the names that they have on all screens. */
type Subject = Home & {
  listingId?: string;
  alertId?: string;
  property?: Home;
  selectedProperty?: Home;
  geoSuggestion?: Partial<SearchRecord['geoSuggestion']>;
  filterParams?: SearchRecord['filterParams'];
  savedSearchId?: string;
};

/**
 * Tells the home or search that a screen shows from another one, as a route can get another and keep its key. The
 * other parameters say how it is shown, such as a tab, a step, an order or a page, and may change meanwhile.
 */
export function getRecord({ name, params = {} }: Route): string {
  if (name === SCREEN.MY_HOME) return getShownUprn() ?? '';
  const { listingId, alertId, uprn, property, selectedProperty, ...search }: Subject = params;
  return JSON.stringify([
    listingId,
    alertId,
    uprn ?? property?.uprn ?? selectedProperty?.uprn,
    search.geoSuggestion?.geoIdentifier,
    search.filterParams?.filters,
    // Two saved searches can look alike.
    search.savedSearchId,
  ]);
}
