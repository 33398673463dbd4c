/*
 * Shows an address on one line and, if the caller passes a way back, an icon button that takes it.
 * Without onEdit the row holds the address alone.
 */
import { StyleSheet } from 'react-native-unistyles';

import { Button } from '@/design-system/button';
import { Row } from '@/design-system/layout';
import { ReplayMask } from '@/design-system/replay-mask';
import { Text } from '@/design-system/text';
import { useTheme } from '@/design-system/theme';

type Props = {
  email: string;
  /** Leads back to where the address is typed. */
  onEdit?: () => void;
};

/** The address that a passcode or password belongs to. */
export function EmailRow({ email, onEdit }: Props) {
  const { colors } = useTheme();

  return (
    <Row align="center">
      <ReplayMask style={styles.email}>
        <Text fontFamily="bodySemiBold">{email}</Text>
      </ReplayMask>
      {onEdit && (
        <Button
          variant="unfilled"
          size="small"
          icon="edit"
          iconSize={18}
          iconColor={colors.brandPrimary}
          accessibilityLabel="Edit email address"
          accessibilityHint="Go back to change your email address"
          onPress={onEdit}
        />
      )}
    </Row>
  );
}

/**
 * React Native does not shrink a child by default, so a long address would push the edit button
 * out of the row instead of wrapping.
 */
const styles = StyleSheet.create({ email: { flexShrink: 1 } });
