/*
 * Shows the first photos of an earlier listing as small frames that open the image viewer. The
 * thumbnails and the large gallery photos are parallel lists, so the index of a pressed frame is
 * also the viewer's starting position.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { Row } from '@/design-system/layout';
import { Text } from '@/design-system/text';
import { SCREEN, useAppNavigation } from '@/navigation';

import type { TimelineImages } from './timeline-items';

/**
 * The last of these frames carries the count of photos after it: with five photos, the second
 * reads "+3".
 */
const SHOWN_THUMBNAILS = 2;

export function ListingTimelineImages({ images: { thumbnail, gallery } }: { images: TimelineImages }) {
  const navigation = useAppNavigation();
  if (thumbnail.length === 0) return null;

  const uris = gallery.map(({ src }) => src);

  // The overlay covers the photo, so it lets touches through to the image beneath. It is also
  // hidden from screen readers, which get the photo's label instead.
  return (
    <Row gap="S200" marginTop="S100">
      {thumbnail.slice(0, SHOWN_THUMBNAILS).map(({ src, text }, index) => (
        <View key={index} style={styles.frame}>
          <Image
            source={src}
            accessibilityLabel={`Earlier photo ${index + 1} of ${gallery.length}`}
            onPress={() => navigation.navigate(SCREEN.IMAGE_VIEWER, { index, uris })}
            style={styles.photo}
          />
          {index === SHOWN_THUMBNAILS - 1 && text ? (
            <View aria-hidden pointerEvents="none" style={styles.overlay}>
              <Text fontGroup="whisk" fontFamily="bodySemiBold" style={styles.count}>
                {text}
              </Text>
            </View>
          ) : null}
        </View>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  frame: { width: 120, height: 80, flexShrink: 1, overflow: 'hidden', borderRadius: radii[400] },
  photo: { flex: 1, backgroundColor: colors.graphicBackgroundAccent },
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brandSecondaryA0,
  },
  count: { color: colors.textContrast },
}));
