import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';

/** Stands where a map of many places cannot be shown. */
export function NoMap({ advice }: { advice?: string }) {
  return (
    <EmptyState
      testID="no-map"
      heroImage="housesIllustration"
      hero="The map isn’t available"
      body={advice}
      style={styles.ground}
    />
  );
}

const styles = StyleSheet.create((theme) => ({
  ground: { position: 'absolute', inset: 0, backgroundColor: theme.colors.graphicBackgroundDefault },
}));
