/*
 * Draws one native ad according to what useAdViews has: nothing when the views cannot come, a
 * spinner while they are on their way, and the real slot once they are there. The slot draws the
 * same placeholder again while its own ad loads.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';

import { LoadingSpinner } from '@/design-system/loading-spinner';

import type { NativeAdProps } from './types';
import { useAdViews } from './use-ad-views';

const SEARCH_ITEM_DEFAULT_HEIGHT = 600;

/** One ad of a list. Without an ad to show it takes no room. */
export function NativeAd(props: NativeAdProps) {
  const views = useAdViews();
  if (views === null) return null;
  return views ? <views.NativeAdSlot {...props} /> : <NativeAdPlaceholder style={props.style} />;
}

/**
 * The caller's style comes last, so a height in it replaces the default of 600.
 */
export function NativeAdPlaceholder({ style }: Pick<NativeAdProps, 'style'>) {
  return (
    <View style={[styles.placeholder, style]}>
      <LoadingSpinner testID="loader" />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radii }) => ({
  placeholder: {
    height: SEARCH_ITEM_DEFAULT_HEIGHT,
    justifyContent: 'center',
    borderRadius: radii[400],
    backgroundColor: colors.graphicBackgroundDefault,
  },
}));
