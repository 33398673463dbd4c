export { ListingTimelineContainer } from './listing-timeline-container';
