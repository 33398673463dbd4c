import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';

type Props = { label: string; top: number };

/** Floats over a pager, centred at the top. A screen reader gets the number with each picture. */
export function PageCounter({ label, top }: Props) {
  return (
    <View aria-hidden style={[styles.counter, { top }]}>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  counter: {
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: theme.space.S100,
    paddingHorizontal: theme.space.S300,
    borderRadius: theme.radii.pill,
    backgroundColor: '#00000080',
    pointerEvents: 'none',
  },
  label: { color: theme.colors.textContrast, fontVariant: ['tabular-nums'] },
}));
