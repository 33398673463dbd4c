import { ERROR_MESSAGE } from '@/config';
import { Button } from '@/design-system/button';
import { Column } from '@/design-system/layout';
import { Text } from '@/design-system/text';

export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <Column align="center" gap="S400" padding="S500">
      <Text role="alert" align="center">
        {ERROR_MESSAGE.SOMETHING_WENT_WRONG}
      </Text>
      <Button variant="outlined" onPress={onRetry}>
        Try again
      </Button>
    </Column>
  );
}
