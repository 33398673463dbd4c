import { View, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { toSmallImageURI } from '@/features/listing/model';

const GROUPED_IMAGES_TEST_ID = {
  image: 'grouped-image',
  placeholderImage: 'placeholder-image',
} as const;

type Props = { uris: readonly (string | undefined)[]; style?: StyleProp<ViewStyle> };

/** A strip of small pictures of equal width. A press on it reaches the card that it lies in. */
export function GroupedImages({ uris, style }: Props) {
  return (
    <View style={[styles.strip, style]}>
      {uris.map((uri, index) =>
        uri ? (
          <Image
            key={index}
            source={toSmallImageURI(uri)}
            testID={GROUPED_IMAGES_TEST_ID.image}
            style={styles.image}
          />
        ) : (
          <Image
            key={index}
            name="imagePlaceHolderSimple"
            contentFit="contain"
            testID={GROUPED_IMAGES_TEST_ID.placeholderImage}
            style={styles.image}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  strip: { flexDirection: 'row', gap: theme.space.S100 },
  image: { flex: 1, backgroundColor: theme.colors.graphicBackgroundAccent },
}));
