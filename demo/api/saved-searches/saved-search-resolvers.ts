import type { SearchFields } from '@/graphql';

import type { Alert, SavedSearch } from '../../world/accounts';
import { apiError, requireAccount, sandboxState, type Context, type Input, type Resolvers } from '../context';
import { alertId, fingerprintOf, presentAlert, presentSavedSearch } from './present-saved-search';
import { summariseSearch } from './summarise-search';

interface AlertInput {
  channel: Alert['channel'];
  frequency?: number | null;
}

/** A search of this name cannot be deleted, to try that failure. */
const UNDELETABLE_NAME = 'fail';

const countersIn = sandboxState(() => ({ search: 6000, alert: 1000 }));

/** Each save makes a saved search of its own, also of the same filters. */
function save(context: Context, name: string | null | undefined, fields: SearchFields): SavedSearch {
  const account = requireAccount(context);
  const id = String(++countersIn(context.sandbox).search);
  const search: SavedSearch = { id, name: name ?? '', updatedAt: new Date(), fields, alerts: [] };
  account.savedSearches = [search, ...account.savedSearches];
  return search;
}

function addAlert(
  { sandbox }: Context,
  search: SavedSearch,
  { channel, frequency = null }: AlertInput,
): Alert {
  const alert = { number: ++countersIn(sandbox).alert, channel, frequency };
  search.alerts.unshift(alert);
  return alert;
}

export const savedSearchResolvers: Resolvers = {
  Query: {
    savedSearchSummaries: (_, { paths }: { paths: string[] }, { origin }) =>
      paths.map((path) => summariseSearch(path, origin)),
  },

  Mutation: {
    createNewSavedSearch(_, { input }: Input<SearchFields>, context) {
      if (!/^\d{0,3}$/.test(input.frequency ?? ''))
        throw apiError('BAD_REQUEST', 'The frequency is a number of days.');
      const search = save(context, input.description, input);
      let alert: Alert | undefined;
      if (input.frequency)
        alert = addAlert(context, search, { channel: 'EMAIL', frequency: Number(input.frequency) });
      if (input.channel === 'mobile') alert = addAlert(context, search, { channel: 'MOBILE', frequency: 0 });
      return {
        status: 200,
        statusText: 'OK',
        searchFp: fingerprintOf(input),
        userAlertId: alert?.number,
      };
    },

    createSavedSearch(
      _,
      { input }: Input<{ name?: string; filters: SearchFields; alerts?: AlertInput[] }>,
      context,
    ) {
      const search = save(context, input.name, input.filters);
      for (const alert of input.alerts ?? []) addAlert(context, search, alert);
      return presentSavedSearch(search);
    },

    deleteSavedSearch(_, { input }: Input<{ id: string }>, context) {
      const account = requireAccount(context);
      const search = account.savedSearches.find(({ id }) => id === input.id);
      if (!search || search.name === UNDELETABLE_NAME) return false;
      account.savedSearches = account.savedSearches.filter((other) => other !== search);
      return true;
    },

    addAlertToSavedSearch(
      _,
      { savedSearchId, input }: Input<AlertInput> & { savedSearchId: string },
      context,
    ) {
      const search = requireAccount(context).savedSearches.find(({ id }) => id === savedSearchId);
      if (!search) throw apiError('NOT_FOUND', 'There is no such saved search.');
      return presentAlert(addAlert(context, search, input));
    },

    editSavedSearchAlert(
      _,
      { input }: Input<{ id: string; frequency?: number | null; name?: string | null }>,
      context,
    ) {
      for (const search of requireAccount(context).savedSearches) {
        const alert = search.alerts.find((candidate) => alertId(candidate) === input.id);
        if (!alert) continue;
        alert.frequency = input.frequency ?? null;
        search.name = input.name ?? search.name;
        return presentAlert(alert);
      }
      throw apiError('NOT_FOUND', 'There is no such alert.');
    },
  },
};
