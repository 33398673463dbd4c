import type { ContactAgentRouteParams } from '@/navigation';
import type { Taxonomy } from '@/services/analytics';

/** What every event of the contact form says about its listing. */
export function getContactTaxonomy({ analyticsTaxonomy }: ContactAgentRouteParams): Taxonomy {
  return { ...analyticsTaxonomy, screen: 'contactForm', activity: 'listing_contact' };
}
