/** In milliseconds; passed to an operation as `timeout` of its context. */
export const QUERY_TIMEOUT = {
  DEFAULT: 5000,
  AUTH: 15000,
  CREATE_AGENT_PHONE_NUMBER: 3000,
  /** For what can't be read back: whoever is told too early that it failed sends it twice. */
  ENQUIRY: 60000,
} as const;

export const TRACKED_PROPERTIES_PAGINATION_LIMIT = 12;

/** An alert channel of a tracked property is on when its permission ids include the channel's first id. */
export const ConsentToPermissionIds = { email: ['1', '2'], push: ['3', '4'] } as const;

export const LAYOUT_ANIMATION_CONFIG = {
  duration: 300,
  update: { type: 'easeInEaseOut' },
  delete: { duration: 100, type: 'easeInEaseOut', property: 'opacity' },
} as const;

/** The design system divides the durations of its shakes, blends and pulses by this. */
export const ANIMATION_DURATION_MODIFIER = 1.5;
