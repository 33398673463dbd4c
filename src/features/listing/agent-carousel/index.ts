export type { AgentCarouselListing } from './agent-listing-card-container';
export { ListingAgentCarousel } from './listing-agent-carousel';
