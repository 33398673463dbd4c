import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useIsTablet } from '@/platform/system/device';

/** Cards one under the other, or side by side and of one height where there is room. */
export function CardRow({ testID, children }: { testID?: string; children: ReactNode }) {
  const isTablet = useIsTablet();

  return (
    <View testID={testID} style={[styles.cards, isTablet && styles.row]}>
      {Children.map(children, (card) => (
        <View style={isTablet && styles.share}>{card}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  cards: { gap: space.S400 },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
}));
