export { toContactAgentParams } from './contact-agent-params';
export { LeadCTA } from './lead-cta';
export { ListingLeadCTA } from './listing-lead-cta';
export type { ContactKind } from './start-lead';
export { useCardLead } from './use-card-lead';
