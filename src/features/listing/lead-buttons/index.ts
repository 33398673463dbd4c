export { toContactAgentParams } from './contact-agent-params';
export { LeadCTA } from './lead-cta';
export { ListingLeadCTA } from './listing-lead-cta';
export { useCardLead, type ContactKind } from './use-card-lead';
