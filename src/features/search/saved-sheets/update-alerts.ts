/*
 * Brings the alerts of a saved search in line with the choices from the sheet. updateAlerts turns
 * the choices into one frequency per channel, adds an alert for a channel that has none, then
 * edits those that were there. Both kinds of attempt log, send, and report to analytics once the
 * request has succeeded. Failures are gathered along the way, and the first is thrown at the end.
 */
import { notify } from '@/design-system/toast';
import { addAlert, editAlert, readCachedAlerts, toEmailFrequency } from '@/features/account/alerts';
import type { StoredSavedSearch } from '@/features/search/labels';
import { trackSearchWrite, type SearchChoices } from '@/features/search/saved';
import { SavedSearchAlertChannel, type AlertFragment } from '@/graphql';
import type { Taxonomy } from '@/services/analytics';
import { logger } from '@/utils/logger';

const { Email, Mobile } = SavedSearchAlertChannel;

type Change = {
  searchId: string;
  channel: SavedSearchAlertChannel;
  /**
   * Null is a channel switched off. 0 is a real frequency, so a truthiness test would mix up the
   * two.
   */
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

async function handleCreateSearchAlertAttempt(change: Change): Promise<void> {
  const { searchId, channel, frequency } = change;
  logger.info('Creating a new alert', { searchId, channel, frequency });
  const added = await addAlert({ searchId, channel, frequency });

  trackAlert('create', change, `frequency_${frequency}`);
  logger.info('Search alert created', { alertId: added.id, channel, frequency });
}

async function handleUpdateSearchAlertAttempt(change: Change, alert: AlertFragment, name: string) {
  const { searchId, channel, frequency } = change;
  const context = { searchId, alertId: alert.id, frequency };
  const previous = toEmailFrequency(alert.frequency);

  logger.info('Updating alert', context);
  await editAlert(searchId, { id: alert.id, frequency, name });

  // A new name alone is sent as well, but it isn't reported as a change of frequency.
  if (frequency !== previous)
    trackAlert('alter', change, `change_frequency_to_${frequency}_from_${previous}`);
  logger.info('Search alert updated', { ...context, channel });
}

/** Sends one request after another, also past one that fails. Rejects unless all have succeeded. */
export async function updateAlerts(
  search: StoredSavedSearch,
  { name, mobile, email, emailFrequency }: SearchChoices,
  taxonomy?: Taxonomy,
): Promise<void> {
  // An attempt that failed halfway may have added an alert since the sheet opened.
  const alerts = readCachedAlerts(search.id) ?? search.alerts;
  // With mobile on and email off this holds 0 for Mobile and null for Email.
  const frequencies = new Map<SavedSearchAlertChannel, number | null>([
    [Mobile, mobile ? 0 : null],
    [Email, email ? emailFrequency : null],
  ]);
  const base = { searchId: search.id, taxonomy };
  const failures: unknown[] = [];
  const goOn = (error: unknown) => void failures.push(error);

  for (const [channel, frequency] of frequencies) {
    // A channel that is off gets an alert too, with null as its frequency.
    if (alerts.some((alert) => alert.channel === channel)) continue;
    await handleCreateSearchAlertAttempt({ ...base, channel, frequency }).catch(goOn);
  }
  for (const alert of alerts) {
    const { channel } = alert;
    const frequency = frequencies.get(channel);
    // Undefined is a channel that the sheet doesn't set, and its alert stays as it is. Null must
    // pass, as it switches an alert off.
    if (frequency === undefined) continue;
    await handleUpdateSearchAlertAttempt({ ...base, channel, frequency }, alert, name).catch(goOn);
  }

  if (failures.length > 0) throw failures[0];
  if (mobile || email) notify({ type: 'success', heading: 'Search alerts on' });
}
