import { Button } from '@/design-system/button';
import { sizes } from '@/design-system/tokens';

export function CloseButton(props: { onPress: () => void; testID: string }) {
  return (
    <Button
      {...props}
      icon="close"
      iconSize={sizes.iconSizeMedium}
      variant="neutral"
      size="small"
      accessibilityLabel="Close"
    />
  );
}
