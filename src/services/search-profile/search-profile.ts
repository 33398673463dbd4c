/*
 * Keeps a profile of tag scores for each user in storage. A change reads the profile, builds a new
 * object and writes it whole, so its other fields survive. Answered tags are found by their
 * presence, whatever their score.
 */
import { DynamicStorageKeys, getItem, setItem } from '@/storage';
import { isRecord } from '@/utils/json';

import { SMART_TAG_KEYS, type SmartTagKey } from './smart-tags';

/** How much each feature matters to a user, from 0 to 1. A missing tag is unanswered. */
export type SmartTagScores = Partial<Record<SmartTagKey, number>>;
export type SearchProfile = { smartTags: SmartTagScores };

/**
 * Checks the two records only, not the scores inside.
 */
export const isSearchProfile = (value: unknown): value is SearchProfile =>
  isRecord(value) && isRecord(value.smartTags);

/** The scores of the known tags, each put through `change`. */
export function mapScores(scores: SmartTagScores, change: (score: number) => number): SmartTagScores {
  const changed: SmartTagScores = {};
  for (const tag of SMART_TAG_KEYS) {
    const score = scores[tag];
    // Compared with undefined because 0 is an answer too and must be kept.
    if (score !== undefined) changed[tag] = change(score);
  }
  return changed;
}

function setSearchProfile(userId: number, profile: SearchProfile): SearchProfile {
  setItem(DynamicStorageKeys.searchProfile(userId), profile);
  return profile;
}

/** A user without a usable profile gets an empty one, which is stored. */
export function getSearchProfile(userId: number): SearchProfile {
  const stored = getItem(DynamicStorageKeys.searchProfile(userId));
  return isSearchProfile(stored) ? stored : setSearchProfile(userId, { smartTags: {} });
}

export function getAnsweredTags(userId: number): SmartTagKey[] {
  const { smartTags } = getSearchProfile(userId);
  return SMART_TAG_KEYS.filter((tag) => smartTags[tag] !== undefined);
}

export function setSmartTagScores(userId: number, scores: SmartTagScores): SearchProfile {
  const profile = getSearchProfile(userId);
  // A score of 1.4 is stored as 1, and -0.2 as 0.
  const clamped = mapScores(scores, (score) => Math.min(1, Math.max(0, score)));
  // The new scores are spread last and win; tags not named in this call keep their earlier answer.
  return setSearchProfile(userId, { ...profile, smartTags: { ...profile.smartTags, ...clamped } });
}

export function removeTagPreference(userId: number, tag: SmartTagKey): SearchProfile {
  const profile = getSearchProfile(userId);
  const smartTags = { ...profile.smartTags };
  // Removed rather than set to 0, which is the score of the 'dont-have' tier.
  delete smartTags[tag];
  return setSearchProfile(userId, { ...profile, smartTags });
}
