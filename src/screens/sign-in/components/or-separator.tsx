import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';

/** Stands between two ways of signing in. */
export function OrSeparator({ children }: { children: string }) {
  return (
    <Row align="center" gap="S100" marginVertical="S500">
      <View style={styles.line} />
      <Text fontFamily="bodySemiBold" align="center" style={styles.label}>
        {children}
      </Text>
      <View style={styles.line} />
    </Row>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, space }) => ({
  line: { flex: 1, height: borderWidths[100], backgroundColor: colors.graphicDividerSubtle },
  label: { flexShrink: 1, marginHorizontal: space.S100, color: colors.inputTextPlaceholder },
}));
