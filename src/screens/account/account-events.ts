/*
 * Builds the analytics labels of the account screens, which differ only in the screen's name.
 */
import type { AnalyticsEvent } from '@/services/analytics';

export const accountTaxonomy = (screen: string) => ({ screen, section: 'account', activity: 'account' });

export const LANDING_TAXONOMY = accountTaxonomy('accountLanding');

export function pageView(screen: string): AnalyticsEvent<'Viewed Page'> {
  return { eventName: 'Viewed Page', taxonomy: accountTaxonomy(screen) };
}
