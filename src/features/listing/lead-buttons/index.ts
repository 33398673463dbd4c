export { toContactAgentParams } from './contact-agent-params';
export { LeadCTA, type ContactKind } from './lead-cta';
export { ListingLeadCTA } from './listing-lead-cta';
export { useAgentNumber } from './use-agent-number';
export { useEmailAgent } from './use-email-agent';
