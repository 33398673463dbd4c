import type { ReactNode } from 'react';

import { Column } from '@/design-system/layout';
import { LoadFailed } from '@/design-system/load-failed';
import { LoadingSpinner } from '@/design-system/loading-spinner';
import { Text } from '@/design-system/text';

export const TRY_AGAIN_MESSAGE = 'Something went wrong. Please try again.';

export function Centred({ children }: { children: ReactNode }) {
  return (
    <Column flex={1} align="center" justify="center" gap="S400" padding="S500">
      {children}
    </Column>
  );
}

export function Loading({ text, testID }: { text?: string; testID?: string }) {
  return (
    <Centred>
      <LoadingSpinner size="large" testID={testID} />
      {text && <Text align="center">{text}</Text>}
    </Centred>
  );
}

/** In place of a form whose record has not come, as it would pass for one that was never filled in. */
export function NotLoaded({ loading, onRetry }: { loading: boolean; onRetry: () => unknown }) {
  if (loading) return <Loading testID="activity-indicator" />;
  return (
    <Centred>
      <LoadFailed message={TRY_AGAIN_MESSAGE} onRetry={onRetry} />
    </Centred>
  );
}
