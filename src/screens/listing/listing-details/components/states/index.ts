export { ListingDetailsScreenEmptyState } from './listing-details-screen-empty-state';
export { ListingDetailsScreenSkeletonLoader } from './listing-details-screen-skeleton-loader';
export { ListingError } from './listing-error';
export { StatePage } from './state-page';
