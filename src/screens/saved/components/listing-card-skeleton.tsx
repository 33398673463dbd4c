import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useCarouselAspectRatio } from '@/design-system/carousel';
import { Skeleton } from '@/design-system/skeleton';
import { useColumnCount } from '@/features/listing/grid';

const LINE_HEIGHT = 30;
const LINE_WIDTHS = [150, 300, 200];
/** What most cards need below their picture. */
const TEXTS_HEIGHT = 200;

function ListingCardImagePlaceholder() {
  return <Skeleton width="100%" style={styles.picture(useCarouselAspectRatio())} />;
}

export function SkeletonLine({ width }: { width: number | '100%' }) {
  return <Skeleton width={width} height={LINE_HEIGHT} style={styles.line} />;
}

/** As high as most cards, so that what stands below hardly moves when the card comes. */
export function ListingCardSkeleton() {
  return (
    <View>
      <ListingCardImagePlaceholder />
      <View style={styles.texts}>
        {LINE_WIDTHS.map((width) => (
          <SkeletonLine key={width} width={width} />
        ))}
      </View>
    </View>
  );
}

/** In as many columns as the list that takes their place. */
export function ListingCardSkeletons({ rows }: { rows: number }) {
  const columns = useColumnCount();

  return Array.from({ length: rows }, (_, row) => (
    <View key={row} style={styles.row}>
      {Array.from({ length: columns }, (_, column) => (
        <View key={column} style={styles.cell}>
          <ListingCardSkeleton />
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create(({ radii, space }) => ({
  row: { flexDirection: 'row', gap: space.S400, marginBottom: space.S500 },
  cell: { flex: 1 },
  picture: (aspectRatio: number) => ({ aspectRatio, borderRadius: radii[500] }),
  texts: { height: TEXTS_HEIGHT, gap: space.S200, paddingTop: space.S200 },
  line: { maxWidth: '100%', borderRadius: radii[300] },
}));
