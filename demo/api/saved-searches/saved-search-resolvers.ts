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

function save(context: Context, name: string | null | undefined, fields: SearchFields): SavedSearch {
  const account = requireAccount(context);
  const fingerprint = fingerprintOf(fields);
  const known = account.savedSearches.find((search) => fingerprintOf(search.fields) === fingerprint);
  const search = {
    id: known?.id ?? String(++countersIn(context.sandbox).search),
    name: name ?? known?.name ?? '',
    updatedAt: new Date(),
    fields,
    alerts: known?.alerts ?? [],
  };
  account.savedSearches = [search, ...account.savedSearches.filter((other) => other !== known)];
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

/** An alert that is switched off keeps its record; one that never was on gets none. */
function setAlert(context: Context, search: SavedSearch, { channel, frequency = null }: AlertInput) {
  const known = search.alerts.filter((alert) => alert.channel === channel);
  for (const alert of known) alert.frequency = frequency;
  return known[0] ?? (frequency === null ? undefined : addAlert(context, search, { channel, frequency }));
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
      const email = setAlert(context, search, {
        channel: 'EMAIL',
        frequency: input.frequency ? Number(input.frequency) : null,
      });
      const push = setAlert(context, search, {
        channel: 'MOBILE',
        frequency: input.channel === 'mobile' ? 0 : null,
      });
      return {
        status: 200,
        statusText: 'OK',
        searchFp: fingerprintOf(input),
        userAlertId: (push ?? email)?.number,
      };
    },

    createSavedSearch(
      _,
      { input }: Input<{ name?: string; filters: SearchFields; alerts?: AlertInput[] }>,
      context,
    ) {
      const search = save(context, input.name, input.filters);
      for (const alert of input.alerts ?? []) setAlert(context, search, alert);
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
