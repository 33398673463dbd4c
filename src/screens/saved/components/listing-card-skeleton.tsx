import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Skeleton } from '@/design-system/skeleton';
import { useColumnCount } from '@/features/listing/grid';

const PICTURE_HEIGHT = 300;
const LINE_HEIGHT = 30;
const LINE_WIDTHS = [150, 300, 200];

export function ListingCardImagePlaceholder() {
  return <Skeleton width="100%" height={PICTURE_HEIGHT} style={styles.picture} />;
}

export function SkeletonLine({ width }: { width: number | '100%' }) {
  return <Skeleton width={width} height={LINE_HEIGHT} style={styles.line} />;
}

function ListingCardSkeleton() {
  return (
    <View style={styles.card}>
      <ListingCardImagePlaceholder />
      {LINE_WIDTHS.map((width) => (
        <SkeletonLine key={width} width={width} />
      ))}
    </View>
  );
}

/** In as many columns as the list that takes their place. */
export function ListingCardSkeletons({ rows }: { rows: number }) {
  const columns = useColumnCount();

  return Array.from({ length: rows }, (_, row) => (
    <View key={row} style={styles.row}>
      {Array.from({ length: columns }, (_, column) => (
        <ListingCardSkeleton key={column} />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create(({ radii, space }) => ({
  row: { flexDirection: 'row', gap: space.S400, marginBottom: space.S500 },
  card: { flex: 1, gap: space.S200 },
  picture: { borderRadius: radii[500] },
  line: { maxWidth: '100%', borderRadius: radii[300] },
}));
