import { Button, type ButtonProps } from '@/design-system/button';

const LABEL = 'Send one-time passcode instead';

export function PasscodeInsteadButton(props: Pick<ButtonProps, 'disabled' | 'onPress' | 'testID'>) {
  return (
    <Button
      variant="outlined"
      accessibilityLabel={LABEL}
      accessibilityHint="Navigates to the one-time passcode authentication screen"
      {...props}
    >
      {LABEL}
    </Button>
  );
}
