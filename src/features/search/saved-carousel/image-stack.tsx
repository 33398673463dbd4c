import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';

const FILL = { position: 'absolute', inset: 0 } as const;

/** Two photos, one over the other: any further ones would lie exactly under the second. */
export function ImageStack({ urls, testID }: { urls: readonly string[]; testID: string }) {
  return (
    <View testID={testID} style={styles.stack}>
      {urls.slice(0, 2).map((url, index) => (
        <View key={index} style={[styles.frame, index === 0 ? styles.front : styles.behind]}>
          <Image source={url} contentFit="cover" style={FILL} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ borderWidths, colors, radii, sizes, space }) => ({
  stack: { width: space.L100, height: space.M400 },
  frame: {
    position: 'absolute',
    top: space.S100,
    width: sizes.iconSizeXLarge,
    height: sizes.iconSizeXLarge,
    overflow: 'hidden',
    borderWidth: borderWidths[200],
    borderRadius: radii[400],
    borderColor: colors.graphicBackgroundDefault,
    backgroundColor: colors.graphicBackgroundAccent,
  },
  front: { left: 0, zIndex: 1 },
  behind: { right: 0, transform: [{ rotate: '10deg' }] },
}));
