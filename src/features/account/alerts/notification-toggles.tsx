import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Toggle } from '@/design-system/toggle';

export type NotificationToggleRow = {
  /** Identifies the row. */
  type: 'push' | 'email';
  label: string;
  value: boolean;
  onToggle: () => unknown;
  disabled?: boolean;
  /** Stands under the row. */
  hintComponent?: ReactNode;
  testID?: string;
};

export function NotificationToggles({ notifications }: { notifications: readonly NotificationToggleRow[] }) {
  return notifications.map(({ type, label, value, onToggle, disabled, hintComponent, testID }, index) => (
    <View key={type} style={index === 1 && styles.secondRow}>
      <Toggle
        testID={testID ?? label.toUpperCase()}
        label={label}
        labelFontFamily="bodySemiBold"
        value={value}
        disabled={disabled}
        onValueChange={() => onToggle()}
      />
      {hintComponent}
    </View>
  ));
}

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  secondRow: {
    marginTop: space.S400,
    paddingTop: space.S400,
    borderTopWidth: borderWidths[100],
    borderTopColor: colors.graphicDividerSubtle,
  },
}));
