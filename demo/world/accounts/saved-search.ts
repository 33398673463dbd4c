import type { SearchFields } from '@/graphql';

export interface Alert {
  /** Shown to callers as "alert_" and this number. */
  number: number;
  channel: 'EMAIL' | 'MOBILE';
  /** Days between alerts: 0 is at once, null is off. */
  frequency: number | null;
}

export interface SavedSearch {
  id: string;
  name: string;
  updatedAt: Date;
  fields: SearchFields;
  alerts: Alert[];
}
