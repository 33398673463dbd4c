import { ERROR_MESSAGE } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

type Props = { message?: string; accessibilityHint?: string; onRetry: () => unknown };

/** In place of a list or a section that could not be loaded. A whole screen says so with an `EmptyState`. */
export function LoadFailed({
  message = ERROR_MESSAGE.SOMETHING_WENT_WRONG,
  accessibilityHint,
  onRetry,
}: Props) {
  // Another failure comes back as the error of the query itself.
  const retry = () => void Promise.allSettled([onRetry()]);

  return (
    <Column align="center" gap="S300" padding="S500">
      <Text role="alert" align="center">
        {message}
      </Text>
      <Button variant="outlined" accessibilityHint={accessibilityHint} onPress={retry}>
        Try again
      </Button>
    </Column>
  );
}
