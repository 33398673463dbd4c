/** In the order in which the user is asked about them. */
export const SMART_TAG_DISPLAY_NAMES = {
  balcony: 'Balcony',
  basement: 'Basement',
  bath: 'Bath',
  conservatory: 'Conservatory',
  cottage: 'Cottage',
  driveway: 'Driveway',
  en_suite: 'En suite',
  ev_charging: 'EV charging',
  garage: 'Garage',
  garden: 'Garden',
  home_office: 'Home office',
  kitchen_island: 'Kitchen island',
  modern: 'Modern',
  needs_modernisation: 'Needs modernisation',
  patio: 'Patio',
  period_property: 'Period property',
  utility_room: 'Utility room',
} as const;

export type SmartTagKey = keyof typeof SMART_TAG_DISPLAY_NAMES;

export const SMART_TAG_KEYS = Object.keys(SMART_TAG_DISPLAY_NAMES) as readonly SmartTagKey[];

/** The score of a tag that the user has not answered for. */
const DEFAULT_SMART_TAG_SCORE = 0.5;

export const TIER_ORDER = ['must-have', 'nice-to-have', 'not-important', 'dont-have'] as const;
export type PreferenceTier = (typeof TIER_ORDER)[number];

/** A score belongs to a tier only when it equals the tier's exactly. */
export const TIER_SCORES: Record<PreferenceTier, number> = {
  'must-have': 1,
  'nice-to-have': 0.7,
  'not-important': DEFAULT_SMART_TAG_SCORE,
  'dont-have': 0,
};

export const TIER_LABELS: Record<PreferenceTier, string> = {
  'must-have': 'Must haves',
  'nice-to-have': 'Nice to have',
  'not-important': 'Not important',
  'dont-have': "Don't show me",
};

export const TIER_DESCRIPTIONS: Record<PreferenceTier, string> = {
  'must-have': 'These are non negotiables',
  'nice-to-have': "We will try to look for these, but aren't essential when recommending a property",
  'not-important': "We won't necessarily hide these, but they won't be standout features we recommend",
  'dont-have': "We'll avoid showing you properties with these",
};
