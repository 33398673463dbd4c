/*
 * Takes an ad from request to screen. useGamNativeAd gets the inputs that describe the request,
 * and its answer decides between placeholder, nothing and the card. Visibility only triggers the
 * impression, and the measured height goes back to the hook for the next time this slot loads.
 */
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { Text } from '@/design-system/text';
import { adsClient } from '@/platform/vendors/ads';

import { NativeAdPlaceholder } from '../native-ad';
import type { NativeAdProps } from '../types';
import { LandingPageLayout } from './landing-page-layout';
import { StandardLayout } from './standard-layout';
import { LANDING_PAGE_TEMPLATE_ID } from './templates';
import { testIds } from './test-ids';
import { useGamNativeAd, type HeldAd } from './use-gam-native-ad';

const DEBUG_PRESS_MS = 500;

export function NativeAdSlot({ isVisible, style, ...inputs }: NativeAdProps) {
  const { ad, loading, lastHeight, onDrawn } = useGamNativeAd(inputs);

  // Runs when the row comes into view and also when an ad arrives in a row already in view. It can
  // ask repeatedly for one ad, so the held ad has to count itself once.
  useEffect(() => {
    if (isVisible) ad?.recordImpression();
  }, [isVisible, ad]);

  if (loading) return <NativeAdPlaceholder style={[style, lastHeight ? { height: lastHeight } : null]} />;
  if (!ad) return null;

  // The measured height leaves out margins, so the placeholder can add style to it again without
  // counting them twice.
  return (
    <View
      testID={testIds.container}
      onLayout={({ nativeEvent }) => onDrawn(nativeEvent.layout.height)}
      style={[{ minHeight: ad.height }, style]}
    >
      <Text testID={testIds.advertisementTitle} fontGroup="knife" style={styles.label}>
        Advertisement
      </Text>
      <AdCard ad={ad} adUnitId={inputs.adUnitId} />
    </View>
  );
}

/** Memoised, because the slot also hears of each scroll into and out of view. */
const AdCard = memo(function AdCard({ ad, adUnitId }: { ad: HeldAd; adUnitId: string }) {
  const { content } = ad;
  const Layout = content.templateID === LANDING_PAGE_TEMPLATE_ID ? LandingPageLayout : StandardLayout;
  const backgroundColor = content.colors?.background;
  // A tap reports the asset it landed on; holding for half a second opens the debug menu of the
  // ad's unit instead.
  const tap = (assetKey: string) => ({
    onPress: () => ad.performClick(assetKey),
    onLongPress: () => adsClient.openDebugMenu(adUnitId),
    delayLongPress: DEBUG_PRESS_MS,
  });

  return (
    <View style={[styles.card, backgroundColor ? { backgroundColor } : null]}>
      <Layout ad={content} tap={tap} />
    </View>
  );
});

const styles = StyleSheet.create(({ colors, radii, space }) => ({
  label: { marginBottom: space.S100 },
  card: {
    flexGrow: 1,
    overflow: 'hidden',
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
  },
}));
