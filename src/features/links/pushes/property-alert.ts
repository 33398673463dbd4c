import type { RemoteMessage } from '@/services/push';
import { tryParseJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

export const PushNotificationType = { PROPERTY_ALERT: 'property_alert' } as const;

type PropertyAlert = {
  listingIds: string[];
  alertId: string;
  /** The ids as they came, by which one alert is told from the next. */
  properties: string;
};

const isListOfNumbers = (value: unknown): value is number[] =>
  Array.isArray(value) && value.every((entry) => typeof entry === 'number');

/** Null, with a crash report, when the server has sent something else than was agreed. */
export function parsePropertyAlertPushNotification({ data = {} }: RemoteMessage): PropertyAlert | null {
  const { properties, search_identifier: alertId } = data;
  if (typeof properties === 'string' && typeof alertId === 'string') {
    const ids = tryParseJSON(properties);
    if (isListOfNumbers(ids)) return { listingIds: ids.map(String), alertId, properties };
  }
  logger.captureException(
    new Error('A property alert needs "search_identifier", and "properties" as a JSON list of numbers'),
  );
  return null;
}
