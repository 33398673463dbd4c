import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { useCarouselAspectRatio } from '@/design-system/carousel';
import { Skeleton } from '@/design-system/skeleton';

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

export function ListingCardSkeletons({ count }: { count: number }) {
  return Array.from({ length: count }, (_, index) => (
    <View key={index} style={styles.card}>
      <ListingCardSkeleton />
    </View>
  ));
}

const styles = StyleSheet.create(({ radii, space }) => ({
  card: { marginBottom: space.S500 },
  picture: (aspectRatio: number) => ({ aspectRatio, borderRadius: radii[500] }),
  texts: { height: TEXTS_HEIGHT, gap: space.S200, paddingTop: space.S200 },
  line: { maxWidth: '100%', borderRadius: radii[300] },
}));
