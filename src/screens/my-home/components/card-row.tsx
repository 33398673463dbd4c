import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useIsTablet } from '@/platform/system/device';

type Props = {
  /** Makes neighbours equally high, which looks calmer with more below them. */
  isEven?: boolean;
  testID?: string;
  children: ReactNode;
};

/** Cards one under the other, or side by side where there is room. */
export function CardRow({ isEven = false, testID, children }: Props) {
  const isTablet = useIsTablet();

  return (
    <View testID={testID} style={[styles.cards, isTablet && styles.row(isEven)]}>
      {Children.map(children, (card) => (
        <View style={isTablet && styles.share}>{card}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ space }) => ({
  cards: { gap: space.S400 },
  row: (isEven: boolean) => ({ flexDirection: 'row', alignItems: isEven ? 'stretch' : 'flex-start' }),
  share: { flex: 1 },
}));
