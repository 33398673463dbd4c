import { json, type Route, type Sandbox } from '../../server';
import type { Account, SavedSearch } from '../../world/accounts';
import { runSearch } from '../search';
import { findAccountByEmail, findAccountById, readSession } from '../sessions';
import { alertId } from './present-saved-search';

const MOST_LISTINGS = 3;
const OWNER = 'owner@example.com';

function findPushAlert(account: Account | undefined) {
  for (const search of account?.savedSearches ?? []) {
    const alert = search.alerts.find(({ channel, frequency }) => channel === 'MOBILE' && frequency !== null);
    if (alert) return { search, alert };
  }
}

function newestListings({ fields: { section, identifier, ...filters } }: SavedSearch) {
  const query = new URLSearchParams({ results_sort: 'newest_listings' });
  for (const [key, values] of Object.entries(filters)) {
    const name = key.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
    for (const value of [values ?? []].flat()) query.append(name, value);
  }
  return runSearch(`/${section}/property/${identifier}/?${query}`).matches.slice(0, MOST_LISTINGS);
}

function describeAlert(sandbox: Sandbox, userId: number | undefined) {
  const found =
    findPushAlert(userId ? findAccountById(sandbox, userId) : undefined) ??
    findPushAlert(findAccountByEmail(sandbox, OWNER));
  return {
    notification_type: 'property_alert',
    properties: JSON.stringify(found ? newestListings(found.search).map(({ id }) => id) : []),
    search_identifier: found ? alertId(found.alert) : '',
  };
}

/** The push about the search that the caller saved last; the owner's, for a caller who has asked for none. */
export const propertyAlertRoute: Route = {
  method: 'GET',
  path: '/demo/api/property-alert',
  answer: ({ request, sandbox }) => json(describeAlert(sandbox, readSession(request.headers)?.userId)),
};
