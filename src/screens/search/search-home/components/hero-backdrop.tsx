import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { useIsTablet } from '@/platform/system/device';

// Drawn with a sky that is dark enough for white text, so neither needs a shade.
const HERO: number = require('@/assets/png/hero-3.jpg');
const WIDE_HERO: number = require('@/assets/png/hero-3-wide.jpg');

/** The moon hangs at the picture's right edge, and so beside the text on every phone. */
const PHONE_POSITION = { left: '100%', top: '100%' };

/** A street that stands on the resting sheet's top edge, whatever the screen's shape. */
export function HeroBackdrop({ exposedHeightPercent }: { exposedHeightPercent: number }) {
  const isTablet = useIsTablet();

  return (
    <View style={[styles.area, { height: `${exposedHeightPercent}%` }]}>
      <Image
        source={isTablet ? WIDE_HERO : HERO}
        contentFit="cover"
        contentPosition={isTablet ? 'bottom' : PHONE_POSITION}
        priority="high"
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  area: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // Fills the sheet's rounded corners.
    bottom: -theme.radii[600],
    // The colour of its sky, until the picture is there.
    backgroundColor: theme.colors.palette.purpleMid,
  },
}));
