import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { DEFAULT_BUTTON_SIZE } from '@/design-system/button';

/** Keeps an icon button readable on any photo, as on the cards. On the solid bar it cannot be seen. */
export function Disc({ children }: { children: ReactNode }) {
  return (
    <View style={styles.place}>
      <View style={styles.disc} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii, sizes }) => ({
  place: { width: DEFAULT_BUTTON_SIZE, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    width: sizes.L100,
    height: sizes.L100,
    borderRadius: radii.pill,
    backgroundColor: colors.graphicBackgroundDefault,
  },
}));
