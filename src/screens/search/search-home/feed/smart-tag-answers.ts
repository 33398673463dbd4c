import { TIER_SCORES } from '@/services/search-profile';

/** In the order in which they are offered. */
export const SMART_TAG_ANSWERS = [
  { label: 'Must have', score: TIER_SCORES['must-have'], eventValue: 'must_have' },
  { label: 'Nice to have', score: TIER_SCORES['nice-to-have'], eventValue: 'nice_to_have' },
  { label: 'Not important', score: TIER_SCORES['not-important'], eventValue: 'not_important' },
  { label: "Don't show me this", score: TIER_SCORES['dont-have'], eventValue: 'dont_show_me_this' },
] as const;

export type SmartTagAnswer = (typeof SMART_TAG_ANSWERS)[number];
