import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useInViewport } from './use-in-viewport';

/** Builds its children once their place is within half a window of view, and keeps them from then on. */
export function LazyLoad({ name, children }: { name: string; children: ReactNode }) {
  const { height } = useWindowDimensions();
  const { ref, isInView } = useInViewport({ threshold: height / 2, keptAs: `${name} in view` });

  return (
    <View ref={ref} collapsable={false} style={styles.measurable}>
      {isInView && children}
    </View>
  );
}

const styles = StyleSheet.create({
  measurable: { minHeight: 1 },
});
