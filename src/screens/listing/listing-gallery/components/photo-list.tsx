import { useIsFocused } from '@react-navigation/native';
import { memo, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';

import { useCarouselAspectRatio } from '@/design-system/carousel';
import { Image } from '@/design-system/image';
import { RecyclingList } from '@/design-system/recycling-list';
import { mediaToUri } from '@/features/listing/model';

import { useImageViewer } from '../../use-image-viewer';

/** FlashList holds a row in place by its key, here when the window changes. */
const getKey = (_: string, index: number) => String(index);

const IMAGE_GALLERY_TEST_ID = 'image-gallery-image';

type Props = { photos: Parameters<typeof mediaToUri>[0]; testID: string };

export function PhotoList({ photos, testID }: Props) {
  const openViewer = useImageViewer();
  const { bottom } = useSafeAreaInsets();
  const { width, scale } = useWindowWhileFocused();
  const aspectRatio = useCarouselAspectRatio();
  const uris = useMemo(() => mediaToUri(photos, { width, scale }), [photos, width, scale]);

  const enlarge = (index: number) => openViewer({ index, uris, testID: 'image-gallery-image-viewer' });

  return (
    <RecyclingList
      testID={testID}
      data={uris}
      keyExtractor={getKey}
      contentContainerStyle={{ paddingBottom: bottom }}
      renderItem={({ item, index }) => (
        <Photo
          uri={item}
          index={index}
          total={uris.length}
          height={Math.round(width / aspectRatio)}
          onPress={enlarge}
        />
      )}
    />
  );
}

/**
 * The window as it was when the list was last on show. A phone may be turned while the viewer covers the list, and rows
 * that changed their height then would lose the user's place in it.
 */
function useWindowWhileFocused() {
  const current = useWindowDimensions();
  const [held, setHeld] = useState(current);
  const isFocused = useIsFocused();
  if (isFocused && held !== current) setHeld(current);
  return held;
}

type PhotoProps = {
  uri: string;
  index: number;
  total: number;
  height: number;
  onPress: (index: number) => void;
};

const Photo = memo(function Photo({ uri, index, total, height, onPress }: PhotoProps) {
  return (
    <Image
      source={uri}
      testID={`${IMAGE_GALLERY_TEST_ID}-${index}`}
      accessibilityLabel={`Image ${index + 1} of ${total}`}
      accessibilityHint="Displays the image in a larger frame"
      contentFit="cover"
      onPress={() => onPress(index)}
      style={[styles.photo, { height }]}
    />
  );
});

const styles = StyleSheet.create((theme) => ({
  photo: { marginBottom: theme.space.S100, backgroundColor: theme.colors.graphicBackgroundAccent },
}));
