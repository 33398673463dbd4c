import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Skeleton } from '@/design-system/skeleton';

const PHOTO_HEIGHT = 200;
const LINES = [
  { width: '40%', height: 20 },
  { width: '70%', height: 16 },
  { width: '55%', height: 16 },
  { width: '50%', height: 16 },
] as const;

export function ListingUpdatesSkeleton() {
  return (
    <View testID="listing-updates-skeleton" style={styles.card}>
      <Skeleton width="100%" height={PHOTO_HEIGHT} />
      <View style={styles.lines}>
        {LINES.map((line) => (
          <Skeleton key={line.width} {...line} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  card: {
    overflow: 'hidden',
    borderWidth: borderWidths[100],
    borderColor: colors.graphicDividerSubtle,
    borderRadius: radii[500],
  },
  lines: { gap: space.S200, padding: space.S400, paddingTop: space.S300 },
}));
