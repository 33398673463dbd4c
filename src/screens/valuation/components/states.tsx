import type { ReactNode } from 'react';

import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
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

type LoadFailedProps = { message?: string; refetch: () => Promise<unknown> };

export function LoadFailed({ message = TRY_AGAIN_MESSAGE, refetch }: LoadFailedProps) {
  // A further failure comes back as the query's `error`.
  const retry = () => void refetch().catch(() => {});

  return (
    <Column align="center" gap="S400">
      <Text role="alert" align="center">
        {message}
      </Text>
      <Button onPress={retry}>Try again</Button>
    </Column>
  );
}
