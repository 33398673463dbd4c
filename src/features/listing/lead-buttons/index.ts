export { toContactAgentParams } from './contact-agent-params';
export { LeadCTA, LISTING_CARD_LEAD_CTA_TEST_ID, type ContactKind } from './lead-cta';
export { LISTING_LEAD_CTA_TEST_ID, ListingLeadCTA } from './listing-lead-cta';
export { useAgentNumber } from './use-agent-number';
export { useEmailAgent } from './use-email-agent';
