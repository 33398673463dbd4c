import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

export function Caption({ children }: { children: string }) {
  return (
    <Text fontGroup="knife" style={styles.caption}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create((theme) => ({
  caption: { fontStyle: 'italic', color: theme.colors.textBody2 },
}));
