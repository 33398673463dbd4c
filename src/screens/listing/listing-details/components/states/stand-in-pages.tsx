/*
 * Supplies whole pages for when there is no listing to draw: a skeleton while it loads, an error
 * with a retry, or a notice that it is gone. Each is framed by `StatePage`.
 */
import { LISTING_DETAILS_SCREEN_TEST_ID as TEST_ID } from '../../test-ids';
import { ListingDetailsScreenEmptyState } from './listing-details-screen-empty-state';
import { ListingDetailsScreenSkeletonLoader } from './listing-details-screen-skeleton-loader';
import { ListingError } from './listing-error';
import { StatePage } from './state-page';

/** A listing that is not there yet, or that could not be had. */
export function MissingListing({ loading, onRetry }: { loading: boolean; onRetry?: () => void }) {
  // `onRetry` reaches only the error page and is ignored while `loading` is true.
  return loading ? (
    <StatePage testID={TEST_ID.skeleton}>
      <ListingDetailsScreenSkeletonLoader />
    </StatePage>
  ) : (
    <StatePage>
      <ListingError onRetry={onRetry} />
    </StatePage>
  );
}

export function ListingUnavailable() {
  return (
    <StatePage testID={TEST_ID.emptyStateContainer}>
      <ListingDetailsScreenEmptyState
        hero="Listing unavailable"
        body="The listing is expired or removed by the agent"
      />
    </StatePage>
  );
}
