import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

type Props = {
  /** "absolute" floats over the content; "relative" takes its own place below it. */
  position?: 'absolute' | 'relative';
  children: ReactNode;
};

export function BottomButtonContainer({ position = 'absolute', children }: Props) {
  return <View style={[styles.bar, { position }]}>{children}</View>;
}

const styles = StyleSheet.create((theme) => ({
  bar: {
    bottom: 0,
    width: '100%',
    paddingVertical: theme.space.S400,
    borderTopWidth: theme.borderWidths[100],
    borderColor: theme.colors.inputBorderDefault,
    backgroundColor: theme.colors.graphicBackgroundDefault,
  },
}));
