import { StyleSheet } from 'react-native-unistyles';

import { Button, ButtonSizes, ButtonVariants } from '@/design-system/button';

const LABEL = 'See how much I could borrow';

export function BorrowButton(props: { onPress: () => void; testID: string }) {
  return (
    <Button
      {...props}
      variant={ButtonVariants.OUTLINED}
      size={ButtonSizes.SMALL}
      endIcon="chevronRight"
      accessibilityLabel={LABEL}
      accessibilityHint="Scrolls down to the mortgage calculator"
      style={styles.button}
    >
      {LABEL}
    </Button>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  button: {
    flexShrink: 1,
    borderColor: colors.graphicBackgroundAccent,
    backgroundColor: colors.graphicBackgroundAccent,
  },
}));
