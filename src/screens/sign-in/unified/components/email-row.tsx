import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

import { trackEditEmail } from '../events';

/** The address that is being signed in, with the way back to change it. */
export function EmailRow({ email, onEdit }: { email: string; onEdit: () => void }) {
  const { colors } = useTheme();

  function edit() {
    trackEditEmail();
    onEdit();
  }

  return (
    <Row align="center">
      <ReplayMask style={styles.email}>
        <Text fontFamily="bodySemiBold">{email}</Text>
      </ReplayMask>
      <Button
        variant="unfilled"
        size="small"
        icon="edit"
        iconSize={18}
        iconColor={colors.buttonPrimaryBackgroundDefault}
        accessibilityLabel="Edit email address"
        accessibilityHint="Go back to change your email address"
        onPress={edit}
      />
    </Row>
  );
}

const styles = StyleSheet.create({ email: { flexShrink: 1 } });
