import { StyleSheet } from 'react-native-unistyles';

import { EmptyState } from '@/design-system/empty-state';

export function EmptyCard({ title, subtitle }: { title: string; subtitle: string }) {
  return <EmptyState compact hero={title} body={subtitle} style={styles.card} />;
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: {
    marginHorizontal: space.S400,
    padding: space.S400,
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerDefault,
    borderRadius: radii[300],
  },
}));
