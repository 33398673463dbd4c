import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useFetchUser } from '@/services/current-user';
import {
  getSearchProfile,
  removeTagPreference,
  setSmartTagScores,
  SMART_TAG_KEYS,
  TIER_SCORES,
  type PreferenceTier,
  type SearchProfile,
  type SmartTagKey,
} from '@/services/search-profile';

const readProfile = (userId: number | undefined): SearchProfile =>
  userId === undefined ? { smartTags: {} } : getSearchProfile(userId);

/** The user's tags by tier, and the ways to change them. Without a user there are none, and nothing changes. */
export function usePreferences() {
  const userId = useFetchUser().userResponse?.user?.userId ?? undefined;
  const [{ smartTags }, setProfile] = useState(() => readProfile(userId));
  // The screen can be open in two stacks at once, and the user may become known after it has opened.
  useFocusEffect(useCallback(() => setProfile(readProfile(userId)), [userId]));

  function putInTier(tags: SmartTagKey[], tier: PreferenceTier) {
    if (userId === undefined) return;
    setProfile(setSmartTagScores(userId, Object.fromEntries(tags.map((tag) => [tag, TIER_SCORES[tier]]))));
  }

  function remove(tag: SmartTagKey) {
    if (userId !== undefined) setProfile(removeTagPreference(userId, tag));
  }

  return {
    tagsOf: (tier: PreferenceTier) => SMART_TAG_KEYS.filter((tag) => smartTags[tag] === TIER_SCORES[tier]),
    unsetTags: SMART_TAG_KEYS.filter((tag) => smartTags[tag] === undefined),
    putInTier,
    remove,
  };
}
