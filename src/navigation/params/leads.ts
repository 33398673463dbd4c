import type { Taxonomy } from '@/services/analytics';

import type { SCREEN } from '../screen';

type LeadListing = { listingId: string; image?: string | null; uprn?: string | null };

type LeadSubject = LeadListing & {
  /** The branch's name. */
  agent: string;
  branchId: number;
  pricing: unknown;
  section: string;
  postcode: string;
  tenure?: string | null;
};

export type ContactAgentRouteParams = LeadSubject & {
  displayAddress: string;
  title: string;
  analyticsTaxonomy: Taxonomy;
  featuredType?: string | null;
  semanticScore?: number | null;
};

export type FollowUpRouteParams = LeadSubject & { groupId: number | null };

type BrokerRouteParams = LeadListing & { provider?: 'zavov' | 'nusk'; groupId: number | null };

export type LeadParams = {
  [SCREEN.CONTACT_AGENT]: ContactAgentRouteParams;
  [SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]: {
    listingId: string;
    exitTo?: string;
    analyticsTaxonomy?: Taxonomy;
  };
  [SCREEN.FOLLOW_UP_FORM]: FollowUpRouteParams;
  [SCREEN.NUSK_SB_QUESTIONS]: FollowUpRouteParams;
  [SCREEN.FOLLOW_UP_SIMILAR_LISTINGS]: LeadListing;
  [SCREEN.FOLLOW_UP_YES_MIP]: BrokerRouteParams;
  [SCREEN.FOLLOW_UP_NO_MIP]: BrokerRouteParams;
};
