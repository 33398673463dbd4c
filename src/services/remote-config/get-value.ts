import { remoteConfigClient } from '@/platform/vendors/remote-config';
import { isRecord, isValidJSON } from '@/utils/json';
import { logger } from '@/utils/logger';

import { DEFAULTS, REMOTE_CONFIG_DEFAULT_VALUES, type RemoteValues } from './default-values';
import type { RemoteConfigurableFeature } from './remote-configurable-feature';

function kindOf(value: unknown): string {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'list' : typeof value;
}

/** Our records are flat. Where a text is to be drawn, a nested record would take down the whole screen. */
function keepPlainMembers(record: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(record).filter(([, member]) => typeof member !== 'object'));
}

function validateJSON(key: RemoteConfigurableFeature, text: string): unknown {
  const expectedKind = kindOf(DEFAULTS[key]);

  if (isValidJSON(text)) {
    const value: unknown = JSON.parse(text);
    if (kindOf(value) === expectedKind) return isRecord(value) ? keepPlainMembers(value) : value;
    logger.error(`Value for remote config ${key} is of the wrong kind.`, { expectedKind });
  } else {
    logger.error(`Value for remote config ${key} in not valid JSON.`);
  }

  // A version typed as 5.10 means "5.10", not the number 5.1.
  return expectedKind === 'string' ? text : DEFAULTS[key];
}

/** The setting's active value, always of its default's kind. Answers at once, also before start-up. */
export function getValue<Key extends RemoteConfigurableFeature>(key: Key): RemoteValues[Key] {
  const appDefaultValue = REMOTE_CONFIG_DEFAULT_VALUES[key];
  const text = remoteConfigClient.getString(key);

  if (!text) {
    logger.warning(`No config data found for key: [ ${key} ]. Will use app default value ...`, {
      key,
      appDefaultValue,
    });
  }
  return validateJSON(key, text || appDefaultValue) as RemoteValues[Key];
}
