import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { Toggle } from '@/design-system/toggle';

export type NotificationToggleRow = {
  /** Identifies the row. */
  type: 'push' | 'email';
  label: string;
  value: boolean;
  onToggle: () => void;
  disabled?: boolean;
  /** Stands under the row. */
  hintComponent?: ReactNode;
  testID?: string;
};

export function NotificationToggles({ notifications }: { notifications: readonly NotificationToggleRow[] }) {
  return notifications.map(({ type, label, value, onToggle, disabled, hintComponent, testID }, index) => (
    <View key={type} style={index === 1 && styles.secondRow}>
      <Row align="center" justify="space-between" gap="S400">
        <Text fontFamily="bodySemiBold" style={styles.label}>
          {label}
        </Text>
        <Toggle
          testID={testID ?? label.toUpperCase()}
          aria-label={`${type} toggle`}
          value={value}
          disabled={disabled}
          onValueChange={() => onToggle()}
        />
      </Row>
      {hintComponent}
    </View>
  ));
}

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  label: { flexShrink: 1 },
  secondRow: {
    marginTop: space.S400,
    paddingTop: space.S400,
    borderTopWidth: borderWidths[100],
    borderTopColor: colors.graphicDividerSubtle,
  },
}));
