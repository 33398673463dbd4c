import { EmptyState } from '@/design-system/empty-state';
import { space } from '@/design-system/tokens';

const SPACING = { gap: space.S400, paddingVertical: space.S500 };

export function LoadFailed({ subject, onRetry }: { subject: string; onRetry: () => void }) {
  return (
    <EmptyState
      compact
      hero="Something went wrong"
      body={`We couldn’t load your ${subject}.`}
      cta={{ text: 'Try again', action: onRetry }}
      style={SPACING}
    />
  );
}
