import type { ListingDetailsRouteParams } from '@/navigation';

import type { ListingDetails } from './listing-details';

/** What every section is given: the listing, and what the card that opened it knew. */
export type ListingSectionProps = { listing: ListingDetails } & Pick<
  ListingDetailsRouteParams,
  'featuredType' | 'semanticScore'
>;
