import { LinearGradient } from 'expo-linear-gradient';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { getMobileImageURI } from '@/features/listing/model';
import type { LeadImage } from '@/navigation';
import { useIsTablet } from '@/platform/system/device';

const BACKGROUND_ASPECT_RATIO = { phone: 1.5, tablet: 3 };

// Keeps a transparent header and the status bar readable on any photo.
const SHADE_COLORS = ['rgba(0, 0, 0, 0.8)', 'transparent'] as const;
const SHADE_STOPS = [0, 0.4] as const;
const FILL = { position: 'absolute', inset: 0 } as const;

export function useBannerHeight(): number {
  const { width } = useWindowDimensions();
  return width / BACKGROUND_ASPECT_RATIO[useIsTablet() ? 'tablet' : 'phone'];
}

type Props = { listingImage?: LeadImage | null; testID: string; placeholderTestID: string };

/** The listing's photo across the top of the screen. */
export function Banner({ listingImage, testID, placeholderTestID }: Props) {
  const dimensions = useWindowDimensions();
  const height = useBannerHeight();
  const filename = listingImage?.filename;

  return (
    <View style={[styles.banner, { height }]}>
      {filename ? (
        <Image testID={testID} source={{ uri: getMobileImageURI(filename, { dimensions }) }} style={FILL} />
      ) : (
        <Image testID={placeholderTestID} name="imagePlaceHolder" style={FILL} />
      )}
      <LinearGradient colors={SHADE_COLORS} locations={SHADE_STOPS} style={FILL} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  banner: { width: '100%', backgroundColor: theme.colors.graphicBackgroundAccent },
}));
