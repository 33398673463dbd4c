import { Button } from '@/design-system/button';

const LABEL = 'See how much I could borrow';

const MAY_SHRINK = { flexShrink: 1 };

export function BorrowButton(props: { onPress: () => void; testID: string }) {
  return (
    <Button
      {...props}
      variant="neutral"
      size="small"
      endIcon="chevronRight"
      accessibilityLabel={LABEL}
      accessibilityHint="Scrolls down to the mortgage calculator"
      style={MAY_SHRINK}
    >
      {LABEL}
    </Button>
  );
}
