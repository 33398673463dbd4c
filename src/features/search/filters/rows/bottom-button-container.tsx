import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

/** The foot of a filter screen, below what scrolls. */
export function BottomButtonContainer({ children }: { children: ReactNode }) {
  return <View style={styles.bar}>{children}</View>;
}

const styles = StyleSheet.create((theme) => ({
  bar: {
    width: '100%',
    paddingVertical: theme.space.S400,
    borderTopWidth: theme.borderWidths[100],
    borderColor: theme.colors.inputBorderDefault,
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
}));
