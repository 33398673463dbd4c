import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

export type ListItemProps = {
  children: ReactNode;
  testID?: string;
  /** The item's number; set by an ordered list. */
  value?: number;
};

export function ListItem({ children, testID, value }: ListItemProps) {
  return (
    <View role="listitem" testID={testID} style={styles.item}>
      <Text fontFamily="bodySemiBold" style={styles.marker}>
        {value || '•'}
      </Text>
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  item: { flexDirection: 'row' },
  marker: { minWidth: theme.sizes.S100 },
  text: { flex: 1, paddingLeft: theme.space.S300 },
}));
