import { SavedSearchAlertChannel, type AlertFragment, type SavedSearchFragment } from '@/graphql';
import { compact } from '@/utils/list';

export const ALERT_CHANNELS = { push: SavedSearchAlertChannel.Mobile, email: SavedSearchAlertChannel.Email };

export type AlertChannel = keyof typeof ALERT_CHANNELS;

/** What a user says of a saved search besides its filters. Alerts are the days between two: 0 is at once, null is off. */
export type SavedSearchChoices = { name: string } & Record<AlertChannel, number | null>;

type Alerts = readonly AlertFragment[];

// Two devices can have made an alert each, so a channel is never just the first one of its kind.
const alertsOf = (alerts: Alerts, channel: AlertChannel) =>
  alerts.filter((alert) => alert.channel === ALERT_CHANNELS[channel]);

function getFrequency(alerts: Alerts, channel: AlertChannel): number | null {
  const frequencies = compact(alertsOf(alerts, channel).map(({ frequency }) => frequency));
  return frequencies.length > 0 ? Math.min(...frequencies) : null;
}

export function getSavedSearchChoices({
  name,
  alerts,
}: Pick<SavedSearchFragment, 'name' | 'alerts'>): SavedSearchChoices {
  return { name: name ?? '', push: getFrequency(alerts, 'push'), email: getFrequency(alerts, 'email') };
}

/** An alert to add, or to change when it has an id. */
export type AlertWrite = {
  channel: AlertChannel;
  frequency: number | null;
  id?: string;
  previous?: number | null;
};

/** What has to be written so that a channel's alerts come as often as chosen, and from one alert only. */
function getChannelWrites(alerts: Alerts, channel: AlertChannel, frequency: number | null): AlertWrite[] {
  const known = alertsOf(alerts, channel);
  if (known.length === 0) return frequency === null ? [] : [{ channel, frequency }];

  const kept = known.find((alert) => alert.frequency === frequency) ?? known[0];
  return known
    .map((alert) => ({
      id: alert.id,
      channel,
      frequency: alert === kept ? frequency : null,
      previous: alert.frequency,
    }))
    .filter((write) => write.frequency !== write.previous);
}

/** Alerts are switched off last, so that one is left if the connection breaks. */
export function getAlertWrites(alerts: Alerts, changes: Partial<SavedSearchChoices>): AlertWrite[] {
  const writes = (['push', 'email'] as const).flatMap((channel) => {
    const frequency = changes[channel];
    return frequency === undefined ? [] : getChannelWrites(alerts, channel, frequency);
  });
  return [...writes].sort((a, b) => Number(a.frequency === null) - Number(b.frequency === null));
}
