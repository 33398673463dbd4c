import { AccessibilityInfo } from 'react-native';

import { Button, type ButtonProps } from '@/design-system/button';
import { ErrorLine } from '@/design-system/error-line';
import { Text } from '@/design-system/text';

import type { useResendCountdown } from './use-resend-countdown';

const RESEND = 'Re-send email';

/** Nothing on the screen says so but the countdown, which also runs after a refusal. */
export const announceSentPasscode = (): void => AccessibilityInfo.announceForAccessibility('Email sent');

type Props = Pick<ButtonProps, 'disabled' | 'loading' | 'onPress'> & {
  countdown: ReturnType<typeof useResendCountdown>;
  errorMessage?: string;
};

/** What to expect while a passcode is on its way, and a button for another one once the countdown has ended. */
export function ResendPasscode({ countdown, disabled, errorMessage, ...button }: Props) {
  return (
    <>
      <Text fontGroup="fork">It may take a few moments for your passcode to arrive to your inbox.</Text>
      <Button
        variant="outlined"
        accessibilityLabel={RESEND}
        isTextSilent
        disabled={disabled || countdown.isRunning}
        {...button}
      >
        {countdown.withSecondsLeft(RESEND)}
      </Button>
      <ErrorLine message={errorMessage} />
      <Text fontGroup="fork">Don’t see the email? Please remember to check your spam folder</Text>
    </>
  );
}
