/*
 * Draws the content of an ad with the landing page template: picture, one or two headlines,
 * subheading, button and logo. The texts and colours come ready in ad, and tap turns an asset key
 * into the handlers for the part that shows it. The parts around the button are side parts, so
 * assistive technology meets the button alone, as a link.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

import { AD_LAYOUT as L } from './ad-layout';
import { SIDE_PART, type AdLayoutProps } from './ad-parts';
import { testIds } from './test-ids';

// The selector asks for the plain arrow, where Android would draw an emoji.
const ARROW = '↗\uFE0E';

export function LandingPageLayout({ ad, tap }: AdLayoutProps) {
  const keys = ad.assetKeys;
  // The ad may bring no colours, or only some; each one that is missing leaves the style's own
  // colour in place.
  const { text, button, ctaText } = ad.colors ?? {};
  const textColor = text ? { color: text } : null;

  // Shared by both headlines, which differ in asset key and test id. The second is drawn only if
  // it has both a text and a key, since its tap could not be reported without one.
  const renderHeadline = (headline: string | undefined, assetKey: string, testID: string) => (
    <Pressable {...SIDE_PART} {...tap(assetKey)} style={styles.headline}>
      <Text testID={testID} fontGroup="mug" style={textColor}>
        {headline}
      </Text>
    </Pressable>
  );

  // The logo comes last so that it lies over the picture. The link's label leaves out the arrow
  // and falls back to the headline when the call to action is empty.
  return (
    <>
      {ad.imageURL ? (
        <Pressable {...SIDE_PART} {...tap(keys.image)} testID={testIds.image}>
          <Image source={ad.imageURL} contentFit="cover" style={styles.image} />
        </Pressable>
      ) : null}
      <View style={[styles.content, !ad.imageURL && Boolean(ad.logoURL) && styles.belowLogo]}>
        {renderHeadline(ad.headline, keys.headline, testIds.heading)}
        {ad.headline2 && keys.headline2
          ? renderHeadline(ad.headline2, keys.headline2, `${testIds.heading}-2`)
          : null}
        <Pressable {...SIDE_PART} {...tap(keys.subheading)} style={styles.subheading}>
          <Text testID={testIds.subHeading} style={textColor}>
            {ad.subheading}
          </Text>
        </Pressable>
        <Pressable
          {...tap(keys.shortCTA)}
          role="link"
          aria-label={ad.longCTA || ad.headline}
          style={[
            styles.button,
            button ? { backgroundColor: button } : null,
            ctaText ? { borderColor: ctaText } : null,
          ]}
        >
          <Text fontGroup="knife" style={ctaText ? { color: ctaText } : null}>
            {ad.longCTA} {ARROW}
          </Text>
        </Pressable>
      </View>
      {ad.logoURL ? (
        <Pressable {...SIDE_PART} {...tap(keys.logo)} testID={testIds.logo} style={styles.logoFrame}>
          <Image source={ad.logoURL} contentFit="contain" style={styles.logo} />
        </Pressable>
      ) : null}
    </>
  );
}

/**
 * Without a picture the logo would cover the text. It starts S100 from the top and is about 67
 * high, so belowLogo pads by the sum of the two. The automatic margin pushes the button to the
 * foot of a card that is taller than its content.
 */
const styles = StyleSheet.create(({ borderWidths, colors, radii, space }) => ({
  image: { width: '100%', height: L.landingPageImageHeight },
  logoFrame: { position: 'absolute', top: space.S100, right: space.S300 },
  logo: { width: L.logoWidth, height: L.logoURLHeight },
  content: { flexGrow: 1, alignItems: 'flex-start', padding: L.contentPadding, paddingBottom: space.M400 },
  belowLogo: { paddingTop: L.logoURLHeight + space.S100 },
  headline: { paddingTop: space.S100 },
  subheading: { marginBottom: space.S100 },
  button: {
    minHeight: 38,
    marginTop: 'auto',
    justifyContent: 'center',
    paddingHorizontal: space.S400,
    borderWidth: borderWidths[200],
    borderColor: colors.textBody,
    borderRadius: radii[400],
  },
}));
