import { SCREEN, type SearchRecord } from '@/navigation';
import { getShownUprn } from '@/services/current-user';
import { getKnownAddress } from '@/services/property';

export type Route = { key: string; name: string; params?: object };

type Home = { uprn?: string };

/** The parameters that say what a screen is about, by the names that they have on all screens. */
type Subject = Home & {
  listingId?: string;
  displayAddress?: string | null;
  alertId?: string;
  property?: Home;
  selectedProperty?: Home;
  geoSuggestion?: Partial<SearchRecord['geoSuggestion']>;
  key?: SearchRecord['key'];
};

function getUprn({ name, params }: Route): string | undefined {
  const { uprn, property, selectedProperty }: Subject = params ?? {};
  return name === SCREEN.MY_HOME ? getShownUprn() : (uprn ?? property?.uprn ?? selectedProperty?.uprn);
}

/**
 * Identifies the home or search that a screen shows, as a route can be given another one and keep its key. The other
 * parameters say how it is shown, such as a tab, a step, an order or a page, and may change meanwhile.
 */
export function getRecord(route: Route): string {
  const { listingId, alertId, geoSuggestion, key }: Subject = route.params ?? {};
  return JSON.stringify([listingId, alertId, getUprn(route), geoSuggestion?.geoIdentifier, key]);
}

/** What the user calls that record: a home's address, or a search's place. */
export function getRecordName(route: Route): string | undefined {
  const { displayAddress, geoSuggestion }: Subject = route.params ?? {};
  const uprn = getUprn(route);
  const address = uprn ? getKnownAddress(uprn) : undefined;
  return displayAddress ?? address ?? geoSuggestion?.geoLabel;
}
