/*
 * Updates stored search profiles for an installation, each migration guarded by its own stored
 * marker. One removes a single old key; the other goes through the keys with the profile prefix
 * and rewrites a profile only when a score changes.
 */
import { setItem, storage, StorageKeys, type StorageKey } from '@/storage';
import { tryParseJSON } from '@/utils/json';

import { isSearchProfile, mapScores } from './search-profile';
import { SMART_TAG_KEYS, TIER_SCORES } from './smart-tags';

const PROFILE_KEY_PREFIX = 'search.search-profile:user:';

const REMAPPED_SCORES = new Map([
  [0.75, TIER_SCORES['nice-to-have']],
  [0.25, TIER_SCORES['not-important']],
]);

function runOnce(marker: StorageKey, migrate: () => void): void {
  if (storage.getBoolean(marker)) return;
  migrate();
  // Set last, so a migration that throws is tried again at the next call.
  storage.set(marker, true);
}

/** Drops the profile that was once stored without a user id. */
export function migrateSearchProfileToPartialScores(): void {
  runOnce(StorageKeys.SEARCH_PROFILE_WITHOUT_USER_REMOVED, () =>
    storage.remove(StorageKeys.SEARCH_PROFILE_WITHOUT_USER),
  );
}

function remapProfile(key: StorageKey): void {
  const profile = tryParseJSON(storage.getString(key));
  if (!isSearchProfile(profile)) return;

  // A patio of 0.25 becomes 0.5 and a garden of 0.75 becomes 0.7, while 0.6 stays.
  const smartTags = mapScores(profile.smartTags, (score) => REMAPPED_SCORES.get(score) ?? score);
  if (SMART_TAG_KEYS.some((tag) => smartTags[tag] !== profile.smartTags[tag]))
    setItem(key, { ...profile, smartTags });
}

/** Moves the scores of the earlier tiers into today's. */
export function migrateSearchProfileScoreRemapping(): void {
  runOnce(StorageKeys.SEARCH_PROFILE_SCORES_REMAPPED, () => {
    storage
      .getAllKeys()
      .filter((key) => key.startsWith(PROFILE_KEY_PREFIX))
      .forEach(remapProfile);
  });
}
