import { notify } from '@/design-system/toast';
import { addAlert, editAlert, readCachedAlerts, toEmailFrequency } from '@/features/account/alerts';
import type { StoredSavedSearch } from '@/features/search/labels';
import { reportFailedWrite, trackSearchWrite } from '@/features/search/saved';
import { SavedSearchAlertChannel, type AlertFragment } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import { logger } from '@/utils/logger';

import type { SearchChoices } from './format-filters';

const { Email, Mobile } = SavedSearchAlertChannel;

type Change = {
  searchId: string;
  channel: SavedSearchAlertChannel;
  frequency: number | null;
  taxonomy?: Taxonomy;
};

const EVENTS = {
  create: {
    email: { eventName: 'Create Email Alert', eventAction: 'createemailalert' },
    push: { eventName: 'Create Push Alert', eventAction: 'createpushalert' },
  },
  alter: {
    email: { eventName: 'Alter Email Alert', eventAction: 'alteremailalert' },
    push: { eventName: 'Alter Push Alert', eventAction: 'alterpushalert' },
  },
} as const;

function trackAlert(write: keyof typeof EVENTS, { channel, taxonomy }: Change, eventLabel: string) {
  const event = EVENTS[write][channel === Email ? 'email' : 'push'];
  trackSearchWrite({ ...event, eventCategory: 'searchresults', eventLabel, taxonomy });
}

async function handleCreateSearchAlertAttempt(change: Change): Promise<boolean> {
  const { searchId, channel, frequency } = change;
  const context = { searchId, 'alert.frequency': frequency, 'alert.channel': channel };

  logger.info('Creating a new alert', context);
  const added = await addAlert({ searchId, channel, frequency }).catch((error) =>
    reportFailedWrite(error, context),
  );
  if (!added) return false;

  trackAlert('create', change, `frequency_${frequency}`);
  logger.info('Search alert created', { alertId: added.id, channel, frequency });
  return true;
}

async function handleUpdateSearchAlertAttempt(change: Change, alert: AlertFragment, name: string) {
  const { searchId, channel, frequency } = change;
  const context = { searchId, alertId: alert.id, frequency };

  logger.info('Updating alert', context);
  const edited = await editAlert(searchId, { id: alert.id, frequency, name }).catch((error) =>
    reportFailedWrite(error, context),
  );
  if (!edited) return false;

  const previous = toEmailFrequency(alert.frequency);
  if (frequency !== previous)
    trackAlert('alter', change, `change_frequency_to_${frequency}_from_${previous}`);
  logger.info('Search alert updated', { ...context, channel });
  return true;
}

/** Sends one request after another, also past one that fails, and answers whether all succeeded. */
export async function updateAlerts(
  search: StoredSavedSearch,
  { name, mobile, email, emailFrequency }: SearchChoices,
  taxonomy?: Taxonomy,
): Promise<boolean> {
  // An attempt that failed halfway may have added an alert since the sheet opened.
  const alerts = readCachedAlerts(search.id) ?? search.alerts;
  const frequencies = new Map<SavedSearchAlertChannel, number | null>([
    [Mobile, mobile ? 0 : null],
    [Email, email ? emailFrequency : null],
  ]);
  const base = { searchId: search.id, taxonomy };
  const outcomes: boolean[] = [];

  for (const [channel, frequency] of frequencies) {
    if (alerts.some((alert) => alert.channel === channel)) continue;
    outcomes.push(await handleCreateSearchAlertAttempt({ ...base, channel, frequency }));
  }
  for (const alert of alerts) {
    const { channel } = alert;
    const frequency = frequencies.get(channel);
    if (frequency === undefined) continue;
    outcomes.push(await handleUpdateSearchAlertAttempt({ ...base, channel, frequency }, alert, name));
  }

  // Raised last and once, or it would take the place of an earlier request's failure.
  const isStored = outcomes.every(Boolean);
  if (isStored && (mobile || email)) notify({ type: 'success', heading: 'Search alerts on' });
  return isStored;
}
