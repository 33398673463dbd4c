import type { Taxonomy } from '@/services/analytics';

import type { SCREEN } from '../screen';

export type LeadImage = { filename?: string | null };

type LeadListing = { listingId: string; image?: LeadImage | null; uprn?: string | null };

type LeadSubject = LeadListing & {
  /** The branch's name. */
  agent?: string | null;
  branchId?: number | null;
  pricing: { label?: string | null; internalValue?: number | null } | null;
  section: string;
  postcode?: string | null;
  tenure?: string | null;
};

export type ContactAgentRouteParams = LeadSubject & {
  displayAddress: string | null;
  title: string | null;
  analyticsTaxonomy: Taxonomy & { groupId?: number | null };
  featuredType?: string | null;
  semanticScore?: number | null;
};

export type FollowUpRouteParams = LeadSubject & { groupId?: number | null };

export type BrokerRouteParams = LeadListing & {
  /** Default: "nusk". */
  provider?: 'zavov' | 'nusk';
  /** This and `groupId` come with "zavov" only. */
  agent?: string | null;
  groupId?: number | null;
};

export type LeadParams = {
  [SCREEN.CONTACT_AGENT]: ContactAgentRouteParams;
  [SCREEN.LEAD_FORM_CONFIRMATION_SCREEN]: {
    listingId: string;
    exitTo?: 'btl' | 'conveyancing';
    analyticsTaxonomy?: Taxonomy;
  };
  [SCREEN.FOLLOW_UP_FORM]: FollowUpRouteParams;
  [SCREEN.NUSK_SB_QUESTIONS]: FollowUpRouteParams;
  [SCREEN.FOLLOW_UP_SIMILAR_LISTINGS]: LeadListing;
  [SCREEN.FOLLOW_UP_YES_MIP]: BrokerRouteParams;
  [SCREEN.FOLLOW_UP_NO_MIP]: BrokerRouteParams;
};
