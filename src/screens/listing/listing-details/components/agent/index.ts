export { ListingAgentClient } from './listing-agent-client';
export { ListingAgentSummary } from './listing-agent-summary';
