import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';

const HERO: number = require('@/assets/png/hero-3.jpg');
const BLUR_RADIUS = 2;
/** Where a wide screen crops the picture: sky behind the title, and the roofs still above the sheet. */
const POSITION = { top: '25%', left: '50%' };

export function HeroBackdrop() {
  return (
    <>
      <Image
        source={HERO}
        contentFit="cover"
        contentPosition={POSITION}
        blurRadius={BLUR_RADIUS}
        priority="high"
        style={styles.picture}
      />
      <View style={styles.shade} />
    </>
  );
}

const styles = StyleSheet.create((theme) => ({
  picture: {
    position: 'absolute',
    // A blurred picture fades out at its edges, so those lie off the screen.
    inset: -2 * BLUR_RADIUS,
    // The colour of its sky, until the picture is there.
    backgroundColor: theme.colors.palette.purple,
  },
  shade: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
}));
