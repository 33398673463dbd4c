import { LoadFailed } from '@/design-system/load-failed';

/** Stands for the user when the server gave no answer about them, which is not to say that they are signed out. */
export function AccountLoadFailed({ onRetry }: { onRetry: () => unknown }) {
  return <LoadFailed message="We couldn’t load your account." onRetry={onRetry} />;
}
