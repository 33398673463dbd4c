/*
 * Reports a written alert to analytics, with an event chosen by whether the alert existed and by
 * its channel.
 */
import { toEmailFrequency, type AlertWrite } from '@/features/account/alerts';
import { trackSearchWrite } from '@/features/search/saved';
import type { Taxonomy } from '@/services/analytics';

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

/**
 * An id marks a change to an existing alert, so the label then gives the new and the previous
 * frequency. Without one, a frequency of 0 gives `frequency_0`.
 */
export function trackAlert({ id, channel, frequency, previous }: AlertWrite, taxonomy: Taxonomy): void {
  trackSearchWrite({
    ...EVENTS[id ? 'alter' : 'create'][channel],
    eventCategory: 'searchresults',
    eventLabel: id
      ? `change_frequency_to_${frequency}_from_${toEmailFrequency(previous)}`
      : `frequency_${frequency}`,
    taxonomy,
  });
}
