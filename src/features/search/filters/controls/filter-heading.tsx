/*
 * Renders the title above a group of filters, with the heading role so that screen readers can
 * announce it as one.
 */
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

export function FilterHeading({ children }: { children: string }) {
  return (
    <Text role="heading" fontFamily="bodySemiBold" style={styles.heading}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create((theme) => ({
  heading: { marginTop: theme.space.S500, marginBottom: theme.space.S200 },
}));
