import { LoadFailed } from '@/design-system/load-failed';
import { Skeleton } from '@/design-system/skeleton';

/** In place of the owner's figures, or they would be asked for anew. */
export function EquityNotLoaded({ loading, onRetry }: { loading: boolean; onRetry: () => unknown }) {
  if (loading) return <Skeleton testID="home-equity-skeleton" width="100%" height={320} />;
  return <LoadFailed message="We couldn’t load your equity." onRetry={onRetry} />;
}
