import { Button } from '@/design-system/button';
import { Text } from '@/design-system/text';

import { styles } from '../styles';
import { CrashLink } from './crash-link';
import { FrontDoor } from './front-door';

const ERROR_MESSAGE_TEXT = {
  title: 'Something went wrong',
  subtitle: "We're sorry, the app ran into an issue. Please try again.",
  tryAgain: 'Try again',
  reportBug: 'Report a bug',
};

type ErrorMessageProps = { onTryAgain: () => void; onReportBug: () => void };

export function ErrorMessage({ onTryAgain, onReportBug }: ErrorMessageProps) {
  return (
    <>
      <FrontDoor testID="error-fallback-illustration" />
      <Text role="heading" fontGroup="kettle" fontFamily="bodySemiBold" align="center">
        {ERROR_MESSAGE_TEXT.title}
      </Text>
      <Text fontGroup="whisk" align="center" style={styles.subtitle}>
        {ERROR_MESSAGE_TEXT.subtitle}
      </Text>
      <Button onPress={onTryAgain}>{ERROR_MESSAGE_TEXT.tryAgain}</Button>
      <CrashLink onPress={onReportBug}>{ERROR_MESSAGE_TEXT.reportBug}</CrashLink>
    </>
  );
}
