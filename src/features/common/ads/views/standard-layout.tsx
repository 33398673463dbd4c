/*
 * Draws the content of an ad whose template is not the landing page: picture, logo, headline,
 * subheading, messages and a footer with the call to action. Each part gets its tap handlers from
 * its own asset key, so a click is reported for what was touched. The footer's link is the one
 * part that keyboard and screen reader meet.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Image } from '@/design-system/image';
import { Pressable } from '@/design-system/pressable';
import { Text } from '@/design-system/text';

import { AD_LAYOUT as L } from './ad-layout';
import { SIDE_PART, type AdLayoutProps } from './ad-parts';
import { testIds } from './test-ids';

export function StandardLayout({ ad, tap }: AdLayoutProps) {
  const keys = ad.assetKeys;

  // Messages are paired with their keys by index, so a blank one must keep its place in
  // ad.messages: if only the third has text, it is still reported under the third key. A blank one
  // also keeps its row's margin. The link's label falls back to the headline when the call to
  // action is empty.
  return (
    <>
      {ad.imageURL ? (
        <Pressable {...SIDE_PART} {...tap(keys.image)} testID={testIds.image}>
          <Image source={ad.imageURL} contentFit="cover" style={styles.image} />
        </Pressable>
      ) : (
        <Image name="imagePlaceHolder" contentFit="contain" style={styles.image} />
      )}
      <View style={styles.content}>
        {ad.logoURL ? (
          <Pressable {...SIDE_PART} {...tap(keys.logo)} testID={testIds.logo} style={styles.logoFrame}>
            <Image source={ad.logoURL} contentFit="contain" style={styles.logo} />
          </Pressable>
        ) : null}
        <Pressable {...SIDE_PART} {...tap(keys.headline)} style={styles.heading}>
          <Text testID={testIds.heading} fontGroup="mug">
            {ad.headline}
          </Text>
        </Pressable>
        <Pressable {...SIDE_PART} {...tap(keys.subheading)} style={styles.heading}>
          <Text testID={testIds.subHeading}>{ad.subheading}</Text>
        </Pressable>
        {keys.messages.map((key, index) => (
          <View key={key} style={styles.message}>
            {ad.messages[index] ? (
              <Pressable {...SIDE_PART} {...tap(key)}>
                <Text testID={`${testIds.bulletPoint}-${index + 1}`}>{ad.messages[index]}</Text>
              </Pressable>
            ) : null}
          </View>
        ))}
        <View style={styles.footer}>
          <Pressable
            {...tap(keys.shortCTA)}
            role="link"
            aria-label={ad.longCTA || ad.headline}
            style={styles.action}
          >
            <Text style={styles.actionText}>{ad.longCTA}</Text>
          </Pressable>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create(({ colors, space }) => ({
  image: { width: '100%', height: L.imagePlaceholderHeight },
  content: { flexGrow: 1, paddingHorizontal: L.contentPadding },
  logoFrame: { alignSelf: 'flex-start' },
  logo: { width: L.logoWidth, height: L.logoURLHeight },
  heading: { marginBottom: L.headingTextMarginBottom },
  message: { marginBottom: L.bulletContainerMarginBottom },
  footer: {
    marginTop: 'auto',
    paddingBottom: space.S100,
    borderTopWidth: L.footerBorderTopWidth,
    borderTopColor: colors.cardDefaultBorderDefault,
  },
  action: { alignItems: 'flex-end', paddingVertical: L.ctaPadding },
  actionText: { textDecorationLine: 'underline' },
}));
