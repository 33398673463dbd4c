import { Button } from '@/design-system/button';
import { Text } from '@/design-system/text';

import { styles } from '../styles';
import { FrontDoor } from './front-door';

export function ReportSuccess({ onDone }: { onDone: () => void }) {
  return (
    <>
      <FrontDoor testID="report-success-illustration" />
      <Text isReadNext role="alert" fontGroup="whisk" align="center" style={styles.successText}>
        Thank you for your feedback
      </Text>
      <Button onPress={onDone}>Done</Button>
    </>
  );
}
